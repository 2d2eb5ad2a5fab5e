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
