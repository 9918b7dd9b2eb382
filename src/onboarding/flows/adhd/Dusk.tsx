import type { StepViewProps } from '../../engine/steps';
import { StepOnSheet } from '../../views/StepOnSheet';
import css from './Dusk.module.css';

/** A walk after sunset. */
export const Dusk = (props: StepViewProps) => <StepOnSheet {...props} keepsLabels class={css.dusk} />;
