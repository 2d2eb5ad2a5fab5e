/*
 * Renders a teacher's note as HTML, wrapped in the body tag that tagsStyles addresses.
 */
import { HtmlView } from '@/shared/widgets/HtmlView';

const tagsStyles = { body: { color: '#FFA113', fontStyle: 'italic' } } as const;

export const TeacherNote = ({ note }: { note: string }) => (
  <HtmlView html={`<body>${note}</body>`} tagsStyles={tagsStyles} />
);
