import { Shaded } from '../../Shaded';
import { ink, skin } from '../body';
import { type Costume, coatShape } from './costume';
import { box, InCrown, Line, oval } from './shapes';

const lilac = '#a98cf5';
const cloth = '#6a559c';
const stem = '#3f9a56';

export default {
  skin: ['#a4d67e', '#74b35c'],
  shoes: '#3a2a5c',
  sleeves: cloth,
  beads: [lilac, '#ffb93d', lilac],
  back: () => (
    <>
      <Shaded d={box(2, 112, 26, 18, 5) + box(172, 112, 26, 18, 5)} fill="#a9a2c8" rim={3} />
      <Shaded d={box(-8, 104, 13, 34, 5) + box(195, 104, 13, 34, 5)} fill="#8d84bd" rim={3} />
    </>
  ),
  coat: () => (
    <>
      <Shaded d={coatShape} fill={cloth} rim={9} />
      <Shaded d={box(110, 166, 22, 17, 3)} fill="#ff9d3c" rim={3} />
      <Line d="M108 170l-5 0M108 178l-5 0M134 170l5 0M134 178l5 0" color="#fff" width={3} />
    </>
  ),
  hat: () => (
    <>
      <InCrown>
        <path d="M80 40h44v56l-22 12-22-14z" fill={skin[0]} />
        <path d="M104 40h20v56l-10 6z" fill={skin[1]} />
      </InCrown>
      <Line d="M80 94l22 14 22-12M84 88l-6 12M94 96l-5 12M110 96l5 12M119 90l6 11" color={ink} width={3.5} />
      <Line d="M140 112l22 10M146 108l-4 12M156 112l-4 13" color={ink} width={3.5} />
    </>
  ),
  held: () => (
    <>
      <Line d="M0 28Q6-20-4-54" color={stem} width={6} />
      <Shaded d="M0-6c14-14 24-8 28-6-6 10-16 12-28 6z" fill={stem} rim={3} />
      <g transform="translate(-5 -68)">
        {[0, 45, 90, 135, 180, 225, 270, 315].map(r => (
          <g transform={`rotate(${r})`}>
            <path d={oval(0, -17, 8.5, 12)} fill="#fff" />
          </g>
        ))}
        <Shaded d={oval(0, 0, 10)} fill="#ffc23d" rim={3} />
      </g>
    </>
  ),
} satisfies Costume;
