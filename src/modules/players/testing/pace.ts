export * from '@/shared/testing/pace';
