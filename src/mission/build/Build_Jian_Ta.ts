import { MissionBuild } from "../../battle/build/MissionBuild";
import { BulletManager } from "../../battle/bullet/BulletManager";
import { TargetUtils } from "../../battle/target/TargetUtils";
import type { HurtData } from "../../battle/vo/HurtData";
import { ArrayUtils } from "../../core/utils/ArrayUtils";

/** Height above the ground from which it shoots. */
const TOP = 80;

/** Shoots arrows at one of ours in its reach. */
export class Build_Jian_Ta extends MissionBuild {
    protected override executeFunc(): void {
        const { skinInfo, bulletInfo } = this._vo;
        const seen = TargetUtils.circleCamp(this.targetCamp, this.location, skinInfo.range);
        if (!seen.length) return;
        const bullet = BulletManager.instance.create(bulletInfo!, ArrayUtils.randomOne(seen), this.x, this.y - TOP);
        if (!bullet) return;
        bullet.hurtData.owner = this;
        bullet.hurtData.value.setv(this.getParam(1));
        this.load(bullet.hurtData);
    }

    /** Adds buffs to the shot. */
    protected load(_hit: HurtData): void {}
}
