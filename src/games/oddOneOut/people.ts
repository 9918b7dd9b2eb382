export const people = [
  'Artist',
  'Astronaut',
  'Bride',
  'Chef',
  'Construction Worker',
  'Detective',
  'Factory Worker',
  'farmer',
  'Firefighter',
  'Health Worker',
  'Jacket',
  'Judge',
  'Mechanic Worker',
  'Pilot',
  'Police',
  'Scientist',
  'Student',
  'Suit',
  'Teacher',
] as const;

export type Person = (typeof people)[number];

export const snacks = ['popcorn', 'banana', 'doughnut', 'cupcake', 'apple', 'carrot'] as const;

export type Snack = (typeof snacks)[number];
