import { whenReady } from '@/shared/pages/page/lib/signals';
import { page } from '../lib/page';

/** The spoken question's address; empty when there is none. */
declare const args: { questionUrlSpeech: string };

page.playAudio = (address, rate = 1) => {
  const player = document.getElementById('audio') as HTMLAudioElement | null;
  if (!address || !player) return;
  player.src = address;
  player.load();
  player.playbackRate = rate;
  player.play().catch(() => {});
};

const spoken = args.questionUrlSpeech ? new Audio(args.questionUrlSpeech) : undefined;

/** Those of the right answer come later. Heard on the way down: a locked card lets no tap out. */
const onTap = (selector: string, play: (tapped: JQuery) => void) =>
  document.addEventListener(
    'click',
    ({ target }) => {
      const tapped = $(target as Element).closest(selector);
      if (tapped.length > 0) play(tapped);
    },
    true,
  );

onTap('.play-audio, .play-audio-option', tapped => page.playAudio(tapped.attr('audio')));
onTap('.play-audio-slow', tapped =>
  page.playAudio(tapped.parent().find('.play-audio').attr('audio'), 0.5),
);

whenReady(() => {
  if (spoken) {
    $('#olaudio').on('click', () => {
      spoken.currentTime = 0;
      spoken.play().catch(() => {});
    });
  }
});
