import { useSignal } from '@preact/signals';
import { useEffect } from 'preact/hooks';
import { Button } from '../ui/Button';
import { useScope } from '../ui/useScope';
import { canCheck, secondsToWait, tryCode } from './access';
import css from './fields.module.css';
import { RoomPage } from './RoomPage';

export function CodePage() {
  const scope = useScope();
  const code = useSignal('');
  const wait = useSignal(secondsToWait());
  const followWait = () => {
    wait.value = secondsToWait();
  };
  useEffect(() => void scope.every(1000, followWait), []);
  const submit = () => {
    if (code.peek() !== '') void tryCode(code.peek()).then(followWait);
  };
  return (
    <RoomPage title="Testers">
      <form
        class={css.form}
        onSubmit={event => {
          event.preventDefault();
          submit();
        }}
      >
        <label class={css.field}>
          Access code
          <input
            type="password"
            autocomplete="off"
            value={code.value}
            onInput={event => {
              code.value = event.currentTarget.value;
            }}
          />
        </label>
        <Button onClick={submit} disabled={wait.value > 0 || code.value === '' || !canCheck()}>
          Open
        </Button>
        <p role="status">{wait.value > 0 && `Wrong code. Next try in ${wait.value} s`}</p>
        {!canCheck() && <p>A code can only be checked on an https address.</p>}
      </form>
    </RoomPage>
  );
}
