/**
 * Builds whole HTML pages from a title and ready content. The title is escaped on its way in, but
 * the content is not, so callers escape their own values with `escapeHtml` first.
 */
const entities: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
};

/**
 * One pass over the text, so the & of a new entity is not escaped again. Single quotes stay as
 * they are: attributes need double ones.
 */
export const escapeHtml = (text: string) => text.replace(/[&<>"]/g, sign => entities[sign] ?? sign);

/** A page in the plain look that all our sample web pages share; `content` is HTML. */
export const webPage = (title: string, content: string) => `<!doctype html>
<html lang="vi">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<link rel="icon" href="data:,">
<title>${escapeHtml(title)}</title>
<style>
  body { margin: 0; font: 16px/1.5 system-ui, sans-serif; color: #1d2b53; background: #f4f8ff }
  main { max-width: 560px; margin: 0 auto; padding: 24px 20px }
  h1 { margin: 0 0 8px; font-size: 22px }
  a.choice { display: block; margin: 12px 0; padding: 14px 16px; border-radius: 12px;
    color: inherit; background: #fff; box-shadow: 0 1px 4px #2b418233; text-decoration: none }
  a.choice small { display: block; color: #5b6785 }
</style>
<main><h1>${escapeHtml(title)}</h1>${content}</main>
</html>`;
