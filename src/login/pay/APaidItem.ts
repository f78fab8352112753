/*
 * Draws one gift for a paid sum: the sum asked, the rewards and the state of the claim. A subclass
 * passes the skin and the measures of the reward row, and showData fills both from its entry.
 */
import { Lang } from "../../config/Lang";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import type { RewardVO } from "../../model/good/RewardVO";
import { AClaimItem } from "../../ui/items/AClaimItem";
import { RewardGroup } from "../../ui/items/RewardGroup";
import { MallText } from "./MallText";

/**
 * The least an entry must carry to be drawn here.
 */
interface Paid {
    baseInfo: { needNum: number; rewardArr: readonly RewardVO[] };
    canGet: boolean;
    hasGet: boolean;
}

/** Rewards for having paid a certain sum. */
export abstract class APaidItem<T extends Paid> extends AClaimItem<T> {
    declare readonly txtNeed: Label;
    private readonly rewards: RewardGroup;

    constructor(skin: string, count: number, y: number, gap: number, scale: number) {
        super(skin);
        this.rewards = new RewardGroup(count, 150, y, gap, scale, false, this);
        this.rewards.isHide = true;
    }

    protected override showData({ baseInfo, canGet, hasGet }: T): void {
        this.txtNeed.text = Lang.load(MallText.PAID_SUM, null, baseInfo.needNum);
        // Both colours are set outright, so an item shown again with other data keeps no old
        // colour.
        this.txtNeed.textColor = canGet ? Ink.good : Ink.plain;
        this.rewards.show(baseInfo.rewardArr);
        this.showClaim({ canGet, hasGet });
    }
}
