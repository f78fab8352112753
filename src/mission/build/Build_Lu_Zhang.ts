/*
 * Each strike deals parameter 1 as direct damage to all units of the opposing camp within reach.
 */
import { SoundManager } from "../../core/sound/SoundManager";
import { AuraBuild } from "./AuraBuild";

/** Spikes that come out of the ground. */
export class Build_Lu_Zhang extends AuraBuild {
    protected override confirmAttack(): void {
        for (const role of this.around(this.targetCamp)) role.setDirectHurt(this.getParam(1));
        SoundManager.audio.play("SKILL_DI_CI");
    }
}
