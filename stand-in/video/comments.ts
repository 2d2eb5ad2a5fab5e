/**
 * Gives the shape of a comment under a lesson and the four that stand there at first. Their times
 * are counted back from `now`, by three days, 90 minutes, ten minutes and 50 seconds, so the list
 * runs from oldest to newest. One of them holds an image handler and a script that would change
 * the document's title if its HTML were run as it stands.
 */
export interface Comment {
  username: string;
  displayName: string;
  avatar: string;
  /** Unix seconds. */
  time: number;
  /** HTML */
  comment: string;
}

/** What somebody said under every lesson before anybody here did. */
export const firstComments = (now = Date.now()): Comment[] => [
  {
    username: 'truong9',
    displayName: 'Bảo Ngọc',
    avatar: '',
    time: Math.floor(now / 1000) - 3 * 86_400,
    comment: '<p>Ví dụ thứ hai giải thích rất dễ hiểu ạ!</p>',
  },
  {
    username: 'lop9',
    displayName: 'Minh An',
    avatar: '',
    time: Math.floor(now / 1000) - 5_400,
    comment: '<p>Em xem lại hai lần là làm được bài tập.</p>',
  },
  {
    username: 'hacker9',
    displayName: '',
    avatar: '',
    time: Math.floor(now / 1000) - 600,
    comment:
      '<p>Hay quá! <img src="x" onerror="document.title = \'hacked\'"><script>document.title = "hacked"</script></p>',
  },
  {
    username: 'giahuy',
    displayName: 'Gia Huy',
    avatar: '',
    time: Math.floor(now / 1000) - 50,
    comment: '<p>Lol, các bạn xem từ phút thứ ba nhé, cô giảng chậm lắm.</p>',
  },
];
