import { Lang } from "../../config/Lang";
import type { RewardVO } from "../../model/good/RewardVO";
import { Notice } from "../../model/notify";
import { NetText } from "../NetText";
import { renewPage } from "./renewPage";

/**
 * Whether the page knows all that the server gives. Otherwise the game has been updated since the page was opened, and the goods would be
 * lost: the page reloads and asks for them again.
 */
export async function isKnown(rewards: readonly RewardVO[]): Promise<boolean> {
    if (rewards.every(reward => reward.baseInfo)) return true;
    if (!(await renewPage())) Notice.confirm(Lang.load(NetText.NEWER_GOODS));
    return false;
}
