$(() => {
  for (const picture of Array.from(document.querySelectorAll('img'))) {
    const address = picture.getAttribute('data-src') || picture.getAttribute('src');
    const secure = address?.replace('http:', 'https:');
    if (secure && secure !== picture.getAttribute('src')) picture.setAttribute('src', secure);
  }
});

export {};
