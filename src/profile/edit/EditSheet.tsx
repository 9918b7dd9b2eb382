import type { ComponentChildren } from 'preact';
import { useRef } from 'preact/hooks';
import { t } from '../../data/texts';
import { Button } from '../../ui/Button';
import { FitText } from '../../ui/FitText';
import { IconButton } from '../../ui/IconButton';
import css from './EditSheet.module.css';

interface Props {
  /** Begins the names of its elements. */
  name: string;
  title: string;
  /** A wide picture at the top. */
  header?: ComponentChildren;
  children: ComponentChildren;
  /** What will be saved isn't complete yet. */
  isBusy?: boolean;
  onSave: () => void;
  onClose: () => void;
}

/** What the sheets that change the profile share: nothing is kept until "save". */
export function EditSheet({ name, title, header, children, isBusy, onSave, onClose }: Props) {
  const wasSaved = useRef(false);
  const save = () => {
    // The sheet stays in view until all is kept.
    if (!wasSaved.current) onSave();
    wasSaved.current = true;
  };
  return (
    <>
      {header}
      <div class={css.body}>
        <h2 class={`${css.title} ${header ? '' : css.beside}`}>
          <FitText testId={`${name}Title`}>{title}</FitText>
        </h2>
        {children}
        <Button onClick={save} loading={isBusy} class={css.save} testId={`${name}SaveButton`}>
          {t('save')}
        </Button>
      </div>
      <IconButton
        icon="close"
        label={t('close')}
        class={css.close}
        onClick={onClose}
        testId={`${name}CloseButton`}
      />
    </>
  );
}
