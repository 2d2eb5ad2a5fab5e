import type { FileToSend } from '@/store/answers/sendFile';

export type EditorProps = { assignId: string };

/** A file of this device, on its way to the teacher. */
export type SharedUpload = FileToSend & { address: string; extension: string };
