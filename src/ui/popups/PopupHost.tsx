import { Component, type ComponentChildren } from 'preact';
import { useEffect, useLayoutEffect, useRef } from 'preact/hooks';
import type { Scope } from '../../base/scope';
import { onceKnown } from '../onceKnown';
import { SnackBar } from '../SnackBar';
import { sayAlso } from '../sayAlso';
import { useScope } from '../useScope';
import { dragToClose } from './dragToClose';
import css from './PopupHost.module.css';
import { drawnPopups, type Popup, removePopup } from './stack';

/** Draws the popups and short notices. Stands once in the root view. */
export function PopupHost() {
  return (
    <>
      {drawnPopups.value.map(popup => (
        <PopupFrame key={popup.id} popup={popup} />
      ))}
      <SnackBar />
    </>
  );
}

function PopupFrame({ popup }: { popup: Popup }) {
  const { options, closeable, dismiss } = popup;
  const form = options.form ?? 'sheet';
  const frame = useRef<HTMLDialogElement>(null);
  const panel = useRef<HTMLDivElement>(null);
  const scope = useScope();
  const isClosing = popup.isClosing.value;

  useLayoutEffect(() => {
    // Showing it touches everything below it: work enough for a frame of its own.
    scope.frames(() => {
      show();
      return false;
    });
  }, []);

  const show = () => {
    const dialog = frame.current!;
    dialog.showModal();
    nameAfterContent(dialog);
    // It takes the focus itself, not its first button: it says what it is, and nothing looks chosen before the user chose.
    if (!panel.current!.querySelector('[autofocus]')) dialog.focus({ preventScroll: true });
    const onClick = (event: Event) => {
      if (popup.isClosing.peek()) event.stopPropagation();
      // On its way in the panel isn't yet where a finger expects it, and a tap beside it may be meant for it.
      else if (closeable && event.target === dialog && panel.current!.getAnimations().length === 0) dismiss();
    };
    scope.listen(dialog, 'click', onClick, { capture: true });
    stopUnderFinger(panel.current!, scope);
    if (closeable && form === 'sheet') dragToClose(panel.current!, scope, dismiss);
    // Reading a size lets the way in start from the closed look.
    void panel.current!.offsetWidth;
    dialog.dataset.open = '';
  };

  useEffect(() => {
    if (!isClosing) return;
    const dialog = frame.current!;
    delete dialog.dataset.open;
    const movements = panel.current!.getAnimations().map(animation => animation.finished);
    Promise.allSettled(movements).then(() => {
      dialog.close();
      // What lies behind it takes the focus then.
      onceKnown(() => {
        removePopup(popup);
      });
    });
  }, [isClosing]);

  return (
    <dialog
      ref={frame}
      tabIndex={-1}
      class={`${css.frame} ${css[form]} ${options.keepsLight ? css.light : ''}`}
      closedby={closeable ? 'closerequest' : 'none'}
      aria-label={options.label}
      data-testid={options.testId}
      onCancel={event => {
        // A file field inside sends this event too.
        if (event.target !== frame.current) return;
        event.preventDefault();
        if (closeable) dismiss();
      }}
      onClose={dismiss}
    >
      <div ref={panel} class={css.panel}>
        <ErrorGuard onError={dismiss}>
          <PopupView popup={popup} />
        </ErrorGuard>
      </div>
    </dialog>
  );
}

/** Who presses a button on its way in would lift the finger from another one. A click comes a little after that. */
function stopUnderFinger(panel: HTMLElement, scope: Scope): void {
  scope.listen(panel, 'pointerdown', () => {
    for (const movement of panel.getAnimations()) movement.pause();
  });
  const goOn = () => {
    for (const movement of panel.getAnimations()) movement.play();
  };
  for (const type of ['pointerup', 'pointercancel']) {
    scope.listen(window, type, () => scope.after(50, goOn), { capture: true });
  }
}

function PopupView({ popup }: { popup: Popup }) {
  return <>{popup.view()}</>;
}

/**
 * Its heading and its first words are what who listens hears of it. Both are its name: some screen readers read all of a
 * popup by themselves, and then a description once more.
 */
function nameAfterContent(dialog: HTMLDialogElement): void {
  const title = dialog.hasAttribute('aria-label') ? dialog : dialog.querySelector('h1, h2');
  sayAlso(dialog, 'aria-labelledby', title, dialog.querySelector('p:not(:empty)'));
}

/** A popup that can't be drawn closes, so that what waits for its answer goes on. */
class ErrorGuard extends Component<
  { onError: () => void; children: ComponentChildren },
  { failed: boolean }
> {
  override state = { failed: false };

  override componentDidCatch(error: unknown): void {
    console.error('a popup could not be drawn', error);
    this.setState({ failed: true });
    this.props.onError();
  }

  override render() {
    return this.state.failed ? null : this.props.children;
  }
}
