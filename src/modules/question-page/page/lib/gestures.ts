/** Whatever is there to read, to hear or to look at; "Làm lại" would take the answer back. */
const STILL_WORKS =
  'a:not(.btn-retry), audio, video, #olaudio, [class*="play-audio"], [onclick*="playAudio"], .mix-container, .recording-audio, #button-ear, .textSpeakingAnswer';
const GESTURES = ['pointerdown', 'mousedown', 'touchstart', 'click', 'keydown', 'beforeinput'];
const ENTERS_SOMETHING = ['click', 'keydown', 'beforeinput'];

/** Keeps the question from hearing of a finger or a key while `isBlocked`. Scrolling goes on. */
export const blockGestures = (isBlocked: () => boolean): void => {
  for (const gesture of GESTURES) {
    // Caught on the way down, before any script of the question hears of it.
    document.addEventListener(
      gesture,
      event => {
        const target = event.target as Element | null;
        if (!isBlocked() || !target?.closest?.('.question-container')) return;
        const still = target.closest(STILL_WORKS);
        // A card must not take the tap on a sound that it holds.
        still?.addEventListener(gesture, heard => heard.stopPropagation(), { once: true });
        if (still || (event as KeyboardEvent).key === 'Tab') return;
        event.stopImmediatePropagation();
        if (ENTERS_SOMETHING.includes(gesture)) event.preventDefault();
      },
      true,
    );
  }
};
