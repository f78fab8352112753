/*
 * Adds the listed buffs to the caster when the roll in OddSkill succeeds, and plays a sound unless
 * it is null.
 */
import type { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { OddSkill } from "../OddSkill";

/** With a certain chance gives its owner buffs, unless it still has them. */
export abstract class GainSkill extends OddSkill {
    protected abstract readonly buffs: readonly Buff[];
    protected readonly sound: string | null = "SKILL_BUFF";

    protected override confirmExe(): void {
        const { buff } = this.caster;
        // The first buff stands for the whole list: while it exists, none of the others is renewed
        // either.
        if (buff.isExist(this.buffs[0])) return;
        for (const id of this.buffs) buff.add(new BuffData(id, this.getParam(2), [this.getParam(1)]));
        if (this.sound) SoundManager.audio.play(this.sound);
    }
}
