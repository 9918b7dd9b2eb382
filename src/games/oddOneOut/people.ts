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
