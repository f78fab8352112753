/*
 * Serves one boss's animations from two clip factories, switching between them by the name of the
 * animation. initilize fetches both, and showAnimation picks one before the base class plays the
 * clip.
 */
import { ConstRole } from "../../battle/ConstRole";
import { BaseRoleView } from "../../battle/role/BaseRoleView";
import type { BattleVO } from "../../battle/vo/BattleVO";
import { AssetDict } from "../../core/load/AssetDict";
import type { ClipFactory } from "../../engine/ClipFactory";

const CALM = ["stand0", "move0"];

/** A large boss, whose attack clips are in a second atlas. */
export class Yao_Show_Wang_View extends BaseRoleView {
    override open_win = false;
    private calm: ClipFactory | null = null;
    private fierce: ClipFactory | null = null;

    /** Without costumes. */
    override initilize({ owner, skinInfo }: BattleVO): void {
        this._owner = owner!;
        this._skinInfo = skinInfo;
        this.marks = [skinInfo.frame];
        this.calm = AssetDict.getFac(`ROLE_SKIN${skinInfo.id}_1`);
        this.fierce = AssetDict.getFac(`ROLE_SKIN${skinInfo.id}_2`);
        // Comes last, because showAnimation can only choose between factories that are already
        // set.
        this.changeAnimation(ConstRole.AI_IDLE);
    }

    override showAnimation(name: string, repeat = true, frames: readonly number[] | null = null, speed = 1): void {
        // Names must match exactly: "stand0" is calm, while a name outside CALM takes the second
        // atlas.
        this.factory = CALM.includes(name) ? this.calm : this.fierce;
        super.showAnimation(name, repeat, frames, speed);
    }
}
