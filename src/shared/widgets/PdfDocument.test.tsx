import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PdfDocument } from './PdfDocument';

const mockPdf = jest.fn((_: { onError: () => void }) => null);
jest.mock('@/platform/pdf-view', () => ({ PdfView: (props: never) => mockPdf(props) }));

test('a document that did not come can be asked for again', async () => {
  await render(<PdfDocument address="a.pdf" />);
  await act(async () => mockPdf.mock.lastCall?.[0].onError());
  mockPdf.mockClear();
  await fireEvent.press(screen.getByText('Tải lại dữ liệu'));
  expect(mockPdf).toHaveBeenCalled();
});
