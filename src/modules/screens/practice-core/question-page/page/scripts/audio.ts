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
  $('.play-audio, .play-audio-option').on('click', function () {
    page.playAudio(addressOf(this));
  });
  $('.play-audio-slow').on('click', function () {
    page.playAudio(addressOf($(this).parent().find('.play-audio')), 0.5);
  });
});
