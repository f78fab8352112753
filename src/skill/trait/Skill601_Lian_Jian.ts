/*
 * Sends extra bullets of the owner's own kind at enemies other than the current target, each
 * carrying the owner's current attack. Owners without bullet data shoot nothing extra.
 */
import { BulletManager } from "../../battle/bullet/BulletManager";
import { TargetUtils } from "../../battle/target/TargetUtils";
import { Buff } from "../../config/ids/Buff";
import { Skill } from "../../config/ids/Skill";
import { AssetDict } from "../../core/load/AssetDict";
import { ASkill } from "../ASkill";
import { BuffData } from "../buff/BuffData";

/** Also shoots at other enemies in reach. */
export class Skill601_Lian_Jian extends ASkill {
    private cold: BuffData | null = null;

    protected override confirmExe(): void {
        const { owner } = this;
        const info = owner?.vo.bulletInfo;
        if (!owner || !info) return;
        // With the frost arrow skill the extra bullets slow too; the one buff object is shared by
        // all of them.
        if (owner.skill.isExist(Skill.FROST_ARROW)) this.cold ??= new BuffData(Buff.SLOWED, 2, [20]);
        const others = TargetUtils.collectRange(owner).filter(unit => unit !== owner.curTarget);
        const x = owner.x + owner.view.scale * owner.width;
        // Parameter 0 caps the extra bullets: with five others in reach and a value of 2, the
        // first two are shot at.
        for (const target of others.slice(0, this.getParam(0))) {
            const packet = BulletManager.instance.create(info, target, x, owner.centerY)?.hurtData;
            // If no bullet came about, just this target is skipped.
            if (!packet) continue;
            packet.owner = owner;
            packet.value.setv(owner.vo.curATK.v);
            if (!this.cold) continue;
            packet.hitSkin = AssetDict.getAni("SKILL600");
            packet.buffs.push(this.cold);
        }
    }
}
