// Names of saved pictures carry these replacements already, so the table keeps its gaps.
const TABLE: Record<string, string> = {
  a: 'áàảãạấầẩẫậắằẳẵặă',
  e: 'éèẻẽẹếềểễệ',
  i: 'íìỉĩị',
  o: 'óòỏõọốồổỗộớờởỡợơ',
  u: 'úùủũụứừửữựư',
  y: 'ýỳỷỹỵ',
  d: 'đ',
  A: 'ĂẠẢẤẦẨẪẬẮẰẲẴẶ',
  E: 'ẸẺẼẾỀỂỄỆ',
  I: 'ỊỈĨ',
  O: 'ƠỌỎÕỐỒỔỖỘỚỜỞỠỢ',
  U: 'ƯỤỦŨỨỪỬỮỰ',
  Y: 'ỴỶỸÝ',
  D: 'Đ',
};

const plain = new Map(
  Object.entries(TABLE).flatMap(([letter, accented]) =>
    [...accented].map(character => [character, letter] as const),
  ),
);

export const removeVietnameseDiacritics = (text: string): string =>
  Array.from(text, character => plain.get(character) ?? character).join('');
