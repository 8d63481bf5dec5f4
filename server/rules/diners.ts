/*
 * Raises the favour of diners and runs the invitations that bring customers in. A favour upgrade
 * spends the diner's experience and moves a cycle of bonus offers on by one. Invitations are held
 * back by a cooldown and a daily limit, earn experience for their own level, and open daily reward
 * steps by their number. Both page builders read the player's state after a change, so replies
 * show the new values.
 */
import { CostType } from '@/game/common/cost-type';
import { Code, demand, refuse } from '../refusal';
import { act, ask, type Routes, unused } from '../routes';
import { flag, text, whole } from '../shapes';
import type { Turn } from '../turn';
import { costType, watchVideo } from './payment';
import { grant } from './rewards';

/** The bonus offered with the next favour upgrades: 0 none, 1 for a video, 2 for gems. */
const OFFERS = [0, 1, 0, 2] as const;

const INVITATION_COOLDOWN = 30 * 60;

export const dinerRoutes: Routes = {
  '/new_customer/updateClientCustomData': ask({ clientCustomData: text }, ({ player }, { clientCustomData }) => {
    player.clientCustomData = clientCustomData;
    return {};
  }),

  '/new_customer/getUpgradeMultiRewardSeqData': ask({}, offers),

  '/new_customer/upgrade': act({ id: whole, isMultipleRewards: flag, costType }, (turn, body) => {
    const { player } = turn;
    const diner = player.diners.find(({ id }) => id === body.id) ?? refuse();
    const type = turn.row('Customer', diner.id).Type;
    // Rows are found by the current level and the type of diner; where there is none, the diner
    // can rise no further.
    const row = turn.tables.get('CustomerLikeV2', diner.level, type) ?? refuse(Code.TOP_LEVEL);
    demand(player.level >= row.UnlockLv, Code.NOT_OPEN);
    demand(diner.exp >= row.NeedLike, Code.GOAL);
    // This has to come before `favourOffer` moves on, since `multiple` charges for the offer that
    // stands now.
    const times = body.isMultipleRewards ? multiple(turn, row, body.costType) : 1;
    // Surplus experience is kept: 130 with 100 needed leaves 30.
    diner.exp -= row.NeedLike;
    diner.level++;
    // Moves on with each upgrade, whether the offer was taken or not, and returns from 3 to 0.
    player.favourOffer = (player.favourOffer + 1) % OFFERS.length;
    grant(turn, row.Bonus, times);
    return offers(turn);
  }),

  '/new_customer/getSolicitCustomersPage': ask({}, solicitPage),

  '/new_customer/solicitCustomer': act({}, (turn) => {
    const { solicit } = turn.player;
    demand(solicit.readyAt <= turn.now, Code.NOT_OPEN);
    // The count includes this invitation, so a limit of 5 lets the fifth pass and refuses the
    // sixth.
    demand(turn.today.add(1, 'solicit') <= turn.row('CustomerSolicit', solicit.level).Num, Code.DAY_LIMIT);
    solicit.exp++;
    solicit.readyAt = turn.now + INVITATION_COOLDOWN;
    turn.note('solicit');
    const { idsOfDrawnRewards: _, ...page } = solicitPage(turn);
    return page;
  }),

  '/new_customer/solicitCustomerUpgrade': act({}, (turn) => {
    const { solicit } = turn.player;
    const { Exp } = turn.row('CustomerSolicit', solicit.level);
    demand(turn.tables.get('CustomerSolicit', solicit.level + 1), Code.TOP_LEVEL);
    demand(solicit.exp >= Exp, Code.GOAL);
    // Surplus experience carries over, and `readyAt` 0 ends a running cooldown, so the next
    // invitation need not wait.
    turn.player.solicit = { level: solicit.level + 1, exp: solicit.exp - Exp, readyAt: 0 };
    const { solicitCostomerLevel, solicitCostomerExp, cd } = solicitPage(turn);
    return { solicitCostomerLevel, solicitCostomerExp, cd };
  }),

  '/new_customer/solicitCustomerDrawRewards': act({}, (turn) => {
    const due = dueInvitationSteps(turn);
    demand(due.length > 0, Code.NOTHING);
    // One request pays out each step that is due. Marking a step by its invitation number keeps it
    // from being due again today.
    for (const { SolicitnNum, Rewards } of due) {
      turn.today.set(1, 'solicitDrawn', SolicitnNum);
      grant(turn, Rewards.slice(0, 1));
    }
    return { idsOfDrawnRewards: solicitPage(turn).idsOfDrawnRewards };
  }),

  '/customer/upgrade': unused,
};

function offers({ player }: Turn) {
  return { multiRewardSeqData: { curIndex: player.favourOffer, seqDatas: [...OFFERS] } };
}

function solicitPage(turn: Turn) {
  const { level, exp, readyAt } = turn.player.solicit;
  const steps = turn.tables.list('CustomerDaily').map(({ SolicitnNum }) => SolicitnNum);
  return {
    solicitCostomerLevel: level,
    solicitCostomerExp: exp,
    solicitCount: turn.today.of('solicit'),
    cd: Math.max(0, readyAt - turn.now),
    idsOfDrawnRewards: steps.filter((step) => turn.today.of('solicitDrawn', step)),
  };
}

/**
 * After 5 invitations, steps at 3 and 5 are due and one at 10 is not. Steps without rewards are
 * left out, so they cannot make a claim succeed.
 */
function dueInvitationSteps(turn: Turn) {
  const count = turn.today.of('solicit');
  return turn.tables
    .list('CustomerDaily')
    .filter(
      ({ SolicitnNum, Rewards }) =>
        Rewards.length && SolicitnNum <= count && !turn.today.of('solicitDrawn', SolicitnNum),
    );
}

function multiple(turn: Turn, row: { ExtraBonusRateV2: number[]; ExtraBonusCostV2: number[] }, cost: number) {
  const offer = OFFERS[turn.player.favourOffer]!;
  // Offer 0 has no bonus to pay for, so asking for one is refused.
  demand(offer > 0);
  if (offer === 1) watchVideo(turn, cost);
  else {
    demand(cost === CostType.GEMS || cost === CostType.GEMS_TRIPLE);
    // The cost holds the item at index 1 and its number at index 2.
    turn.take(row.ExtraBonusCostV2[1]!, row.ExtraBonusCostV2[2]!);
  }
  // The video offer takes the first rate and the gem offer the second; a missing rate leaves the
  // reward single.
  return row.ExtraBonusRateV2[offer - 1] ?? 1;
}
