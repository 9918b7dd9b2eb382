import type { TextKey } from '../../data/texts';
import type { IqTestType } from '../model/records';

export const testTypeKeys: Readonly<Record<IqTestType, TextKey>> = {
  basic: 'iqTestTypeEnumBasic',
  visual: 'iqTestTypeEnumVisual',
  advanced: 'iqTestTypeEnumAdvanced',
  numerical: 'iqTestTypeEnumNumerical',
};
