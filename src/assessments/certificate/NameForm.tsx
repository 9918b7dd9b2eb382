import { useSignal } from '@preact/signals';
import { useEffect, useRef } from 'preact/hooks';
import { t } from '../../data/texts';
import { Vimzo } from '../../ui/art/vimzo/Vimzo';
import { Button } from '../../ui/Button';
import { blankSheet } from './draw';
import css from './NameForm.module.css';

/** Asks for the name to print, in any script. */
export function NameForm({ onSubmit }: { onSubmit: (name: string) => void }) {
  const name = useSignal('');
  const field = useRef<HTMLInputElement>(null);
  const sheet = useRef<HTMLImageElement>(null);
  useEffect(() => {
    field.current!.focus({ preventScroll: true });
    sheet.current!.src = blankSheet();
  }, []);
  const submit = () => {
    if (!name.peek()) return;
    field.current?.blur();
    onSubmit(name.peek());
  };
  return (
    <form
      class={css.form}
      onSubmit={event => {
        event.preventDefault();
        submit();
      }}
    >
      <Vimzo pose="lookUp" size={152} class={css.mascot} />
      <input
        ref={field}
        class={css.field}
        type="text"
        maxLength={28}
        autocomplete="name"
        autocapitalize="words"
        enterkeyhint="done"
        spellcheck={false}
        dir={name.value ? 'auto' : undefined}
        placeholder={t('certificateCreateScreenHintText')}
        aria-label={t('certificateCreateScreenHintText')}
        onInput={event => {
          name.value = event.currentTarget.value.trim();
        }}
        data-testid="certificateNameField"
      />
      <p class={css.note}>*{t('certificateCreateScreenInfo')}</p>
      <Button
        variant="secondary"
        class={css.create}
        disabled={!name.value}
        onClick={submit}
        testId="certificateCreateButton"
      >
        {t('certificateCreateScreenButtonTitle')}
      </Button>
      <div class={css.preview}>
        <img ref={sheet} alt="" class={css.sheet} />
      </div>
    </form>
  );
}
