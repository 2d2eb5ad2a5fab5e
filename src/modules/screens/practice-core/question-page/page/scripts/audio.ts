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
const addressOf = (element: Element | JQuery) => $(element as Element).attr('audio');

$(() => {
  if (spoken) {
    $('#olaudio').on('click', () => {
      spoken.currentTime = 0;
      spoken.play().catch(() => {});
    });
  }
  // Those of the right answer come later.
  $(document).on('click', '.play-audio, .play-audio-option', function () {
    page.playAudio(addressOf(this));
  });
  $(document).on('click', '.play-audio-slow', function () {
    page.playAudio(addressOf($(this).parent().find('.play-audio')), 0.5);
  });
});
