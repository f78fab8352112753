/*
 * Carries the RIGOR flag for five kinds of immobility, told apart by the first raw parameter. The
 * kind picks the side effect at the start, the look in createSkin and what has to be undone at the
 * stop.
 */
import { ConstRole, type RigorKind } from "../../../battle/ConstRole";
import { AssetDict } from "../../../core/load/AssetDict";
import { BuffEffect, type BuffFlag } from "../BuffEffect";
import { BuffObj } from "../BuffObj";

/** Petrified, stunned, paralysed, frozen or asleep: the unit cannot act. */
export class Debuff204_Rigor_Obj extends BuffObj {
    override readonly effects: BuffFlag[] = [BuffEffect.RIGOR];

    private get kind(): RigorKind {
        return this.param[0] as RigorKind;
    }

    protected override startBuff(): void {
        switch (this.kind) {
            case ConstRole.RIGOR_STONE:
                this._target.buff.removeAll(false);
                break;
            case ConstRole.RIGOR_STUN:
                this.change("hurtPhyPer", 5);
                break;
            case ConstRole.RIGOR_PALSY:
                this.change("hurtMagPer", 5);
                break;
            case ConstRole.RIGOR_ICE:
                // Ice alone adds a second flag to this instance's own list, which stopBuff has to
                // take out again.
                this.effects.push(BuffEffect.NO_MISS);
                break;
        }
    }

    protected override stopBuff(): void {
        super.stopBuff();
        // Cuts the list back to its first entry, RIGOR, so NO_MISS does not outlast the ice or
        // pile up on a restart.
        this.effects.length = 1;
        if (this.kind === ConstRole.RIGOR_STONE) this._target.view.hurtEffect.grey = 0;
    }

    protected override createSkin(): void {
        const { width, height, view } = this._target;
        const { kind } = this;
        if (kind === ConstRole.RIGOR_STONE) view.hurtEffect.grey = 1;
        else if (kind === ConstRole.RIGOR_STUN) {
            view.body.reset();
            view.body.setFreeze(true);
        }
        this.addSkin(AssetDict.getFac("SEQ_RIGOR")?.clip(CLIPS[kind]) ?? null);
        const { seq } = this;
        if (!seq) return;
        view.frontContainer.addChild(seq);
        // The clip grows with the unit but does not shrink below full size: width 80 gives 2,
        // width 30 gives 1. Ice instead is capped at 3 and may shrink.
        if (kind === ConstRole.RIGOR_STONE) seq.scale.set(Math.max(1, width / 40));
        else if (kind === ConstRole.RIGOR_STUN) seq.scale.set(Math.max(1, width / 34));
        else if (kind === ConstRole.RIGOR_ICE) seq.scale.set(Math.min(3, height / 60));
        else if (kind === ConstRole.RIGOR_PALSY) seq.scale.set(Math.max(1, height / 50));
        if (kind === ConstRole.RIGOR_PALSY) seq.y = -height / 2;
        else if (kind === ConstRole.RIGOR_STUN || kind === ConstRole.RIGOR_SLEEP) seq.y = -view.viewHeight;
    }
}

/**
 * The Record type makes a new RigorKind without a clip name a compile error.
 */
const CLIPS: Readonly<Record<RigorKind, string>> = {
    RIGOR_STONE: "stone",
    RIGOR_STUN: "stun",
    RIGOR_PALSY: "palsy",
    RIGOR_ICE: "ice",
    RIGOR_SLEEP: "sleep",
};
