import { sampleAccounts } from './account/accounts.ts';
import { startStandIn } from './server.ts';

const { url } = await startStandIn({
  port: Number(process.env.PORT ?? 4010),
  staticDir: process.env.STAND_IN_STATIC,
});

console.log(`Stand-in services: ${url}`);
for (const { userName, password, purpose } of sampleAccounts) {
  console.log(`  ${userName.padEnd(9)} ${password}  ${purpose}`);
}
