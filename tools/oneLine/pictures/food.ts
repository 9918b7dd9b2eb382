import { line, loop, oval } from '../pen';
import { area, cheeks, deep, face, fill, patch, type Sketch, shine, stroke, wire } from '../sketch';

const appleStem = line('150,120! 152,84 172,50!');
export const apple3: Sketch = {
  lines: [
    loop(
      '150,120! 100,98 40,118 12,190 30,280 74,336 114,352 150,342 186,352 226,336 270,280 288,190 260,118 200,98',
    ),
    appleStem,
    loop('172,50! 196,0 250,-16 300,-10~10 280,40 230,66'),
    line('172,50! 236,22 298,-8!'),
  ],
  paint: [
    wire('brown', appleStem),
    area('green', '230,0 240,44'),
    area('red', '150,200', [shine('44,196 56,160 84,138', 13)]),
    ...face(150, 224, 100, 13),
    ...cheeks(150, 252, 160, 13),
  ],
};

const cherryStems = line('78,226! 128,112 196,20! 226,120 226,236!');
export const cherry: Sketch = {
  lines: [
    loop('78,226! 140,222 154,290 120,344 60,348 10,312 6,250 36,218'),
    loop('226,236! 280,222 314,260 308,322 260,356 204,340 178,290 192,238'),
    cherryStems,
    loop('196,20! 146,-44 66,-50 4,-14~10 60,36 136,44'),
  ],
  paint: [
    wire('green', cherryStems),
    area('green', '90,0', [stroke('green', 6, '172,10 110,-8 50,-8')]),
    area('red', '70,300', [shine('26,284 34,256', 11)]),
    area('red', '250,300', [shine('198,300 208,268', 11)]),
    ...face(80, 288, 54, 9),
    ...face(248, 296, 54, 9),
  ],
};

export const banana: Sketch = {
  lines: [
    loop('60,0~8 104,10~8 112,70! 120,180 190,280 306,316~16 294,360~12 180,374 70,304 20,180 66,64!'),
    line('66,64! 74,196 150,304 294,350!'),
    oval(92, 220, 27),
  ],
  paint: [
    area('yellow', '36,220'),
    area('blue', '72,214 108,224'),
    area('yellow', '130,270', [
      patch('brown', '30,-10! 130,-10! 130,34! 30,34!'),
      shine('106,120 112,164', 9),
    ]),
    patch('brown', '288,318~8 308,314~8 302,360~8 282,358~8'),
  ],
};

export const cheese: Sketch = {
  lines: [
    loop('0,170! 190,30~14 280,70 320,170! 320,330~16 210,330! 190,300 150,300 130,330! 0,330~16'),
    line('0,170! 320,170!'),
    line('320,170! 210,330!'),
    line('0,170! 130,330!'),
  ],
  paint: [
    area('cream', '200,110', [fill('yellow', oval(190, 100, 26, 12)), fill('yellow', oval(110, 146, 20, 8))]),
    area('yellow', '160,230 306,310 14,310', [
      deep('yellow', oval(60, 290, 20)),
      deep('yellow', oval(276, 286, 26)),
      deep('yellow', oval(300, 190, 14)),
      deep('yellow', oval(30, 206, 12)),
    ]),
    ...face(166, 226, 84, 12),
    ...cheeks(166, 250, 136, 12),
  ],
};
