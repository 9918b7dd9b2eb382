import { line, loop, oval } from '../pen';
import { area, cheeks, deep, face, fill, flat, patch, type Sketch, shine, stroke, wire } from '../sketch';

const appleStem = line('150,120! 152,84 172,50!');
export const apple3: Sketch = {
  lines: [
    loop(
      '150,120! 100,98 40,118 12,190 30,280 74,336 114,352 150,342 186,352 226,336 270,280 288,190 260,118 200,98',
    ),
    appleStem,
    loop('172,50! 196,0 250,-16 300,-10~10 280,40 230,66'),
  ],
  paint: [
    wire('brown', appleStem),
    area('green', '240,20'),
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

export const watermelon: Sketch = {
  lines: [
    line('0,110! 90,70 210,40 320,30!'),
    line('0,110! 20,240 110,330 230,320 310,220 320,30!'),
    line('0,110! 50,210 124,270 214,262 276,180 320,30!'),
  ],
  paint: [
    area('green', '110,308', [
      stroke('green', 9, '40,270! 60,250!'),
      stroke('green', 9, '170,340! 170,300!'),
    ]),
    area('red', '170,150', [
      ...[
        [70, 130],
        [110, 200],
        [170, 226],
        [240, 180],
        [270, 90],
        [210, 80],
      ].map(([x, y]) => fill('plum', oval(x!, y!, 6, 9, 20))),
      shine('60,112! 100,98!', 9),
    ]),
    ...face(164, 140, 80, 11),
    ...cheeks(164, 164, 124, 11),
  ],
};

export const banana: Sketch = {
  lines: [
    loop('60,0~8 104,10~8 112,70! 120,180 190,280 306,316~16 294,360~12 180,374 70,304 20,180 66,64!'),
    line('66,64! 74,196 150,304 294,350!'),
  ],
  paint: [
    area('yellow', '40,200'),
    area('yellow', '130,220', [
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
  ],
  paint: [
    area('cream', '200,110', [fill('yellow', oval(190, 100, 26, 12)), fill('yellow', oval(110, 146, 20, 8))]),
    area('yellow', '60,250', [
      deep('yellow', oval(60, 290, 20)),
      deep('yellow', oval(276, 286, 26)),
      deep('yellow', oval(300, 190, 14)),
      deep('yellow', oval(30, 206, 12)),
    ]),
    ...face(166, 226, 84, 12),
    ...cheeks(166, 250, 136, 12),
  ],
};

export const noodleCup: Sketch = {
  lines: [
    line('0,180! 300,180!'),
    line('0,180! 44,410~26 256,410~26 300,180!'),
    line('0,180! 14,100 80,96 100,180! 110,60 190,60 200,180! 220,96 286,100 300,180!'),
  ],
  paint: [
    flat('orange', '97,150'),
    flat('orange', '203,150'),
    area('yellow', '50,140', [stroke('yellow', 7, '24,180! 32,126 70,126 78,180!')]),
    area('yellow', '250,140', [stroke('yellow', 7, '222,180! 230,126 268,126 276,180!')]),
    area('yellow', '150,140', [stroke('yellow', 7, '126,180! 130,96 170,96 174,180!')]),
    area('red', '150,300', [patch('cream', '0,210! 300,210! 300,236! 0,236!'), shine('46,260 60,340', 11)]),
    ...face(150, 306, 90, 13),
    ...cheeks(150, 334, 150, 13),
  ],
};
