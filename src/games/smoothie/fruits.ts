/** Each fruit with the colour of its juice. */
export const juices = {
  pear: '#d3d71a',
  plum: '#bf208a',
  pineapple: '#fbc717',
  lemon: '#ffcb14',
  watermelon: '#287e00',
  orange: '#ff6c19',
  avocado: '#cee547',
  pomegranate: '#b3183f',
  strawberry: '#ff3232',
  grape: '#5c5ac9',
  fig: '#9c4b89',
  apple: '#7adb19',
} as const;

export type Fruit = keyof typeof juices;

export const fruits = Object.keys(juices) as Fruit[];
