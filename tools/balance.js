import { servePage } from './page-server.js';

/**
 * Computes all prices, scores and incomes anew, writes them into the tables, and prints how fast a player comes forward. Run
 * `node tools/balance.js` after changing a constant of `economy.ts`, or after adding furniture, dishes or staff.
 */
const server = await servePage();
try {
  const { writeTables } = await server.load('/tools/economy.ts');
  console.log(writeTables());
} finally {
  await server.close();
}
