import { arch, line, loop, onRing, oval, spin, twin, upTo } from '../pen';
import { area, cheeks, deep, face, fill, flat, type Sketch, shine, stroke, wire } from '../sketch';

export const pine: Sketch = {
  lines: [
    twin(150, '150,10~22 78,112~12 108,112! 42,214~12 84,214! 8,322~16'),
    arch(150, '122,322! 122,372~14 150,372'),
    line('122,322! 134,262 216,214!'),
    line('216,214! 146,180 108,112!'),
  ],
  paint: [
    area('brown', '150,340'),
    area('green', '150,60 220,290 90,190', [
      deep('green', loop('80,112! 108,112! 150,124 192,112! 220,112! 204,134 150,146 96,134')),
      deep('green', loop('46,214! 84,214! 150,230 216,214! 254,214! 232,240 150,254 68,240')),
      fill('yellow', oval(128, 88, 8)),
      fill('orange', oval(172, 170, 9)),
      fill('yellow', oval(104, 186, 9)),
      fill('yellow', oval(196, 276, 10)),
      fill('orange', oval(96, 282, 10)),
      stroke('yellow', 8, '122,322! 134,262 216,214!'),
      stroke('yellow', 8, '216,214! 146,180 108,112!'),
      shine('132,54 122,70', 8),
    ]),
  ],
};

export const plant2: Sketch = {
  lines: [
    loop('150,250! 122,180 112,90 150,10~10 188,90 178,180'),
    loop('150,250! 74,222 0,180 -30,84~10 50,124 94,204'),
    loop('150,250! 226,222 300,180 330,84~10 250,124 206,204'),
    loop('50,250~12 250,250~12 250,304~12 50,304~12'),
    line('70,304! 90,420~22 210,420~22 230,304!'),
  ],
  paint: [
    area('green', '20,180', [stroke('green', 7, '0,124 60,176 130,226')]),
    area('green', '280,180', [stroke('green', 7, '300,124 240,176 170,226')]),
    area('mint', '150,100', [stroke('mint', 7, '150,60! 150,210!')]),
    area('orange', '150,350'),
    area('orange', '150,280', [shine('74,278! 112,278!', 9)]),
    ...face(150, 352, 70, 10),
  ],
};

const leafStem = line('150,330! 150,420!');
export const leaf: Sketch = {
  lines: [
    loop('150,0! 240,80 280,180 240,280 150,330! 60,280 20,180 60,80'),
    leafStem,
    line('150,330! 150,0!'),
    line('150,264! 22,190! 150,170! 58,84! 150,76!'),
    line('150,264! 278,190! 150,170! 242,84! 150,76!'),
  ],
  paint: [
    wire('green', leafStem),
    flat('mint', '130,40'),
    flat('green', '110,100'),
    flat('mint', '70,140'),
    flat('green', '100,210'),
    flat('mint', '60,250'),
    flat('green', '170,40'),
    flat('forest', '190,100'),
    flat('green', '230,140'),
    flat('forest', '200,210'),
    flat('green', '240,250'),
  ],
};

export const sun: Sketch = {
  lines: [
    oval(150, 150, 92),
    line('150,58! 150,242!'),
    loop(
      upTo(10)
        .flatMap(i => [`${onRing(150, 150, i / 10, 92)}!`, `${onRing(150, 150, (i + 0.5) / 10, 160)}~12`])
        .join(' '),
    ),
  ],
  paint: [
    area(
      'orange',
      upTo(10)
        .map(i => onRing(150, 150, (i + 0.5) / 10, 114))
        .join(' '),
    ),
    area('yellow', '110,150 190,150', [shine('84,120 102,94', 11)]),
    ...face(150, 146, 76, 12),
    ...cheeks(150, 172, 120, 12),
  ],
};

const flowerStem = line('150,228! 150,420!');
export const flower: Sketch = {
  lines: [
    oval(150, 170, 58),
    loop(
      upTo(6)
        .flatMap(i => [
          `${onRing(150, 170, i / 6, 58)}!`,
          onRing(150, 170, (i + 0.16) / 6, 88),
          onRing(150, 170, (i + 0.2) / 6, 118),
          onRing(150, 170, (i + 0.5) / 6, 148),
          onRing(150, 170, (i + 0.8) / 6, 118),
          onRing(150, 170, (i + 0.84) / 6, 88),
        ])
        .join(' '),
    ),
    flowerStem,
    loop('150,420! 70,416 10,370 -10,300~10 60,310 114,360'),
  ],
  paint: [
    wire('green', flowerStem),
    area('green', '50,350', [stroke('green', 7, '40,336 90,370 140,412')]),
    ...upTo(6).map(i => area(i % 2 ? 'violet' : 'purple', onRing(150, 170, (i + 0.5) / 6, 110))),
    area('yellow', '150,170'),
    ...face(150, 166, 44, 9),
    ...cheeks(150, 184, 74, 8),
  ],
};

const cloverLeaf = (turn: number) =>
  spin(loop('150,170! 128,120 92,70 100,20 150,40! 200,20 208,70 172,120'), 150, 170, turn);
const cloverVein = spin(line('150,170! 150,40!'), 150, 170, 45);
const cloverStem = line('150,170! 160,300 210,390!');
export const clover: Sketch = {
  lines: [cloverLeaf(-45), cloverLeaf(45), cloverLeaf(135), cloverLeaf(225), cloverStem, cloverVein],
  paint: [
    wire('green', cloverStem),
    ...[-45, 45, 135, 225].flatMap(turn => {
      const [middle] = spin([{ x: 150, y: 80 }], 150, 170, turn);
      return [
        area('green', `${middle!.x},${middle!.y}`, [
          { shape: spin(line('150,150! 150,84!'), 150, 170, turn), colour: '#a5e0b2', width: 9 },
        ]),
      ];
    }),
  ],
};

export const redMushroom: Sketch = {
  lines: [
    loop('0,216~34 16,100 80,30 150,10 220,30 284,100 300,216~34 150,236'),
    line('88,232! 104,310 70,400~36 230,400~36 196,310 212,232!'),
    line('88,232! 130,264 201,274'),
    line('212,232! 176,120 220,30'),
  ],
  paint: [
    area('cream', '150,330'),
    area('peach', '150,250'),
    area('red', '150,110 250,150', [
      fill('cream', oval(150, 62, 34, 26)),
      fill('cream', oval(54, 130, 28, 32)),
      fill('cream', oval(246, 130, 28, 32)),
      fill('cream', oval(150, 160, 26, 22)),
      fill('cream', oval(92, 212, 20, 14)),
      fill('cream', oval(212, 212, 20, 14)),
    ]),
    ...face(150, 334, 54, 10),
    ...cheeks(150, 334, 78, 8),
  ],
};

export const cactus: Sketch = {
  lines: [
    loop(
      '100,326! 100,240! 44,236~24 14,190 12,120 40,96 66,120 70,184! 100,186! 100,70 150,10 200,70 200,150! 232,148! 236,90 262,64 288,90 286,160 256,200~24 200,204! 200,326!',
    ),
    loop('50,300~12 250,300~12 250,350~12 50,350~12'),
    line('70,350! 88,450~22 212,450~22 230,350!'),
    loop('150,10! 110,-20 116,-56 150,-40! 184,-56 190,-20'),
  ],
  paint: [
    area('orange', '150,400'),
    area('orange', '150,338 150,313', [shine('74,324! 112,324!', 9)]),
    area('green', '150,200', [
      ...[
        '122,80! 122,96!',
        '180,100! 180,116!',
        '122,260! 122,276!',
        '180,240! 180,256!',
        '40,140! 40,156!',
        '262,110! 262,126!',
      ].map(points => stroke('green', 7, points)),
    ]),
    area('pink', '150,-20'),
    ...face(150, 160, 52, 10),
    ...cheeks(150, 182, 74, 8),
  ],
};
