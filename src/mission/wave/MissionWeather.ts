import { ConstRole } from "../../battle/ConstRole";
import type { BaseRole } from "../../battle/role/BaseRole";
import { AssetDict } from "../../core/load/AssetDict";
import { LoopTimer } from "../../core/timer/LoopTimer";
import { MathUtils } from "../../core/utils/MathUtils";
import type { Particles } from "../../engine/Particles";
import { MissionEventObj } from "./MissionEventObj";

/** Weather lasts until the battle is left, and affects random units of both camps at intervals. */
export abstract class MissionWeather extends MissionEventObj {
    private readonly timer = new LoopTimer();
    private particles: Particles | null = null;

    protected override confirmExe(): void {
        this._handler.changeDark();
        if (this.drops) {
            this.particles = AssetDict.createParticle(this.drops);
            this.layer.front.addChild(this.particles);
            this.particles.start();
        }
        this.timer.start(10, this.strike, this);
        this.strike();
    }

    /** Name of the particle effect. */
    protected readonly drops: string | null = null;

    protected abstract strike(): void;

    protected override overUpdate(): void {
        this.timer.update();
    }

    /** Draws whether a unit is affected, with the odds in percent for each camp. */
    protected isHit(role: BaseRole, ours = 35, theirs = 50): boolean {
        return MathUtils.checkOdds(role.camp === ConstRole.CAMP_FRIEND ? ours : theirs);
    }

    override destroy(): void {
        super.destroy();
        this.timer.destroy();
        this.particles?.stop(true);
        this.particles?.removeFromParent();
        this.particles = null;
    }
}
