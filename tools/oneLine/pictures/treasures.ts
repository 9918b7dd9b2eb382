import { line, loop, onRing, oval, upTo } from '../pen';
import { area, cheeks, deep, face, fill, flat, patch, type Sketch, shine, stroke, wire } from '../sketch';

export const diamond: Sketch = {
  lines: [
    loop('66,20! 234,20! 292,104! 150,290! 8,104!'),
    line('8,104! 292,104!'),
    line('150,290! 92,104! 150,20! 208,104! 150,290!'),
  ],
  paint: [
    flat('violet', '80,60'),
    flat('lilac', '150,60'),
    flat('sky', '220,60'),
    flat('lilac', '70,140'),
    flat('violet', '150,150'),
    flat('purple', '230,140'),
    shine('62,44! 44,70!', 8),
  ],
};

const starPoint = (i: number) => `${onRing(150, 250, i / 10, i % 2 ? 48 : 100)}!`;
export const goldMedal3: Sketch = {
  lines: [
    oval(150, 250, 100),
    loop(upTo(10).map(starPoint).join(' ')),
    loop('150,150! 76,10! 224,10!'),
    line('150,150! 126,10!'),
    line('150,150! 174,10!'),
  ],
  paint: [
    area('purple', '110,30'),
    area('cream', '150,40'),
    area('purple', '190,30'),
    area('orange', '85,190 215,190 70,290 230,290 150,340 150,250'),
    area('yellow', '150,250', [shine('146,190 138,214', 8)]),
  ],
};

const pearl = (x: number, y: number) =>
  loop(`${x},${y}! ${x - 26},${y - 30} ${x},${y - 56} ${x + 26},${y - 30}`);
export const crown: Sketch = {
  lines: [
    loop('20,260! 0,90! 84,170! 150,50! 216,170! 300,90! 280,260! 274,326~16 26,326~16'),
    line('20,260! 280,260!'),
    pearl(0, 90),
    pearl(150, 50),
    pearl(300, 90),
    loop('150,260! 118,293! 150,326! 182,293!'),
  ],
  paint: [
    area('yellow', '150,200', [shine('26,150 32,190', 10)]),
    area('orange', '60,300 240,300', [fill('red', oval(72, 293, 11)), fill('red', oval(228, 293, 11))]),
    area('purple', '150,293'),
    area('red', '0,60'),
    area('purple', '150,20'),
    area('red', '300,60'),
    ...face(150, 196, 70, 12),
    ...cheeks(150, 222, 120, 12),
  ],
};

export const origamiHeart: Sketch = {
  lines: [
    loop('150,70! 84,6! 10,40! 0,140! 150,320! 300,140! 290,40! 216,6!'),
    line('150,70! 0,140! 150,200! 300,140! 150,70! 150,320!'),
  ],
  paint: [
    flat('pink', '60,50'),
    flat('red', '240,50'),
    flat('red', '100,140'),
    flat('pink', '200,140'),
    flat('pink', '100,220'),
    area('red', '200,220'),
    shine('34,58! 60,44!', 9),
  ],
};

const strings = line('70,190! 84,310 150,410! 222,320 256,230!');
export const heartBalloons: Sketch = {
  lines: [
    loop('70,190! 0,130 -24,60 10,14 70,40! 130,14 164,60 140,130'),
    loop('256,230! 200,182 178,134 200,96 256,116! 312,96 334,134 312,182'),
    strings,
    loop('150,410! 202,446~10 150,500~10 98,446~10'),
  ],
  paint: [
    wire('violet', strings),
    area('red', '70,100', [shine('8,74 14,50 30,38', 10)]),
    area('purple', '256,160', [shine('198,146 203,128 214,118', 9)]),
    area('orange', '150,450', [shine('124,446! 138,434!', 7)]),
    ...face(70, 92, 54, 10),
    ...face(256, 160, 48, 9),
  ],
};

export const envelope: Sketch = {
  lines: [
    loop('0,50! 300,50! 300,290~18 0,290~18'),
    line('0,50! 150,160! 300,50!'),
    loop('150,160! 108,196 112,242 150,258 188,242 192,196'),
  ],
  paint: [
    area('lilac', '40,260', [stroke('lilac', 8, '0,290! 112,190!'), stroke('lilac', 8, '300,290! 188,190!')]),
    area('cream', '150,100'),
    area('red', '150,210', [
      patch('pink', '150,238! 124,212 126,194 140,192 150,202! 160,192 174,194 176,212'),
    ]),
    ...face(150, 92, 60, 11),
    ...cheeks(150, 108, 104, 10),
  ],
};

export const box: Sketch = {
  lines: [
    loop('0,130~12 300,130~12 300,200~12 0,200~12'),
    line('20,200! 20,400~18 280,400~18 280,200!'),
    loop('150,130! 84,104 22,92 10,44 60,4 118,50'),
    loop('150,130! 216,104 278,92 290,44 240,4 182,50'),
  ],
  paint: [
    area('orange', '60,70', [deep('orange', loop('124,98! 80,84 56,56 78,44 104,66'))]),
    area('orange', '240,70', [deep('orange', loop('176,98! 220,84 244,56 222,44 196,66'))]),
    area('purple', '150,300', [patch('orange', '124,180! 176,180! 176,420! 124,420!')]),
    area('violet', '20,160', [
      patch('yellow', '120,100! 180,100! 180,220! 120,220!'),
      shine('20,152! 60,152!', 9),
    ]),
  ],
};

export const candle: Sketch = {
  lines: [
    loop('150,150! 100,116 110,60 150,-10~6 190,60 200,116'),
    line('90,342! 90,168~18 150,150! 210,168~18 210,342!'),
    loop('34,342~12 266,342~12 244,382 208,396~14 92,396~14 56,382'),
  ],
  paint: [
    area('yellow', '150,100', [
      patch('orange', '150,152 124,122 150,60 176,122'),
      patch('cream', '150,150 138,130 150,100 162,130'),
    ]),
    area('cream', '150,250', [
      patch(
        'lilac',
        '80,140! 220,140! 220,206 200,226 182,200 164,252 142,204 120,230 100,200 84,214 80,200',
      ),
      shine('112,246 112,296', 10),
    ]),
    area('purple', '150,370', [shine('70,360! 116,360!', 9)]),
  ],
};
