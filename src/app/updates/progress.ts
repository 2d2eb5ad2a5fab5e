export interface DownloadProgress {
  receivedBytes: number;
  totalBytes: number;
}

const UNITS = ['Bytes', 'KiB', 'MiB', 'GiB', 'TiB', 'PiB', 'EiB', 'ZiB', 'YiB'];

/** A fraction from 0 to 1. */
export const getPecent = (progress?: DownloadProgress | null): number =>
  progress?.totalBytes ? progress.receivedBytes / progress.totalBytes : 0;

export const formatBytes = (count: number, decimals = 2): string => {
  if (!Number(count)) return '0 Bytes';
  const unit = Math.max(0, Math.floor(Math.log(count) / Math.log(1024)));
  const value = Number((count / 1024 ** unit).toFixed(Math.max(0, decimals)));
  return `${value} ${UNITS[unit]}`;
};
