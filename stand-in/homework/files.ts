/*
 * Loads the sample homework files into memory as entries for the object storage, and can give the
 * HTML page behind a sample PDF. The files are read on import, so a missing one stops the program
 * at its start.
 */
import { readFileSync } from 'node:fs';
import type { StoredFile } from '../storage/seed.ts';

const OFFICE = 'application/vnd.openxmlformats-officedocument.';

export const types = {
  pdf: 'application/pdf',
  png: 'image/png',
  docx: `${OFFICE}wordprocessingml.document`,
  pptx: `${OFFICE}presentationml.presentation`,
  xlsx: `${OFFICE}spreadsheetml.sheet`,
};

/**
 * The key starts with "homework/", while the file on disk lies in "sheets/".
 */
const file = (name: string, type: keyof typeof types): [string, StoredFile] => [
  `homework/${name}.${type}`,
  { bytes: readFileSync(new URL(`sheets/${name}.${type}`, import.meta.url)), type: types[type] },
];

export const homeworkFiles = [
  file('de-toan-9', 'pdf'),
  file('dap-an-toan-9', 'pdf'),
  file('khao-sat-toan-9', 'pdf'),
  file('dap-an-khao-sat-toan-9', 'pdf'),
  file('bai-lam', 'png'),
  file('unit-2-trang-1', 'png'),
  file('unit-2-trang-2', 'png'),
  file('phieu-hoc-tap', 'docx'),
  file('duong-tron', 'pptx'),
  file('khao-sat', 'xlsx'),
];

/** The page that a sample PDF file was printed from. */
export const printedFrom = (name: string): string | undefined => {
  // Only PDF names from the list get as far as the disk.
  if (!name.endsWith('.pdf') || !homeworkFiles.some(([key]) => key === `homework/${name}`)) return;
  const text = (of: string) => readFileSync(new URL(`sheets/${of}`, import.meta.url), 'utf8');
  const look = `<style>${text('style.css')} body { padding: 16px; zoom: 0.7; background: #fff }</style>`;
  // The style sheet is put into the page, so it needs no second request.
  return text(name.replace(/pdf$/, 'html')).replace(/<link .*>/, look);
};
