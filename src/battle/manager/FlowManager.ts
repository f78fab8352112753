/*
 * Lays out the rewards of a won battle as drops on the field, each with a puff of smoke. Creation
 * only starts a delay; when it runs out, the drops are placed and from then on stepped by the
 * battle's update. The field's rect and layers come from BattleManager at that moment, so the
 * battle must still be set up then.
 */
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { once, single } from "../../engine/single";
import { later } from "../../engine/Tween";
import type { RewardVO } from "../../model/good/RewardVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import { BattleManager } from "../BattleManager";
import { BattleDropObj } from "../screen/BattleDropObj";

/** Wider fields get their drops in the middle. */
const WIDE = 1600;

/** The spoils of a victory, which float over the field until it is left. */
export class FlowManager {
    static get instance(): FlowManager {
        return single(FlowManager);
    }

    private readonly list: BattleDropObj[] = [];
    private wait: ReturnType<typeof later> | null = null;

    constructor() {
        once(FlowManager);
    }

    create(rewards: readonly RewardVO[]): void {
        this.wait = later(2000, () => this.scatter(rewards));
    }

    update(): void {
        for (const drop of this.list) drop.update();
    }

    clean(): void {
        // The delay may still be running when the field is left; without this stop the drops would
        // be scattered after the cleanup.
        this.wait?.stop();
        this.wait = null;
        for (const drop of this.list) drop.destroy();
        this.list.length = 0;
    }

    private scatter(rewards: readonly RewardVO[]): void {
        const { rect, layer } = BattleManager.instance;
        const third = { width: Math.floor(rect.width / 3), height: Math.floor(rect.height / 3) };
        // A field 2400 wide and 600 high starting at 0, 0 gives x from 800 and y from 200, in an
        // area of 800 by 200. At a width of 1599 the whole rect is used.
        const field = rect.width < WIDE ? rect : { x: rect.x + third.width, y: rect.y + third.height, ...third };
        for (const reward of rewards) {
            const drop = new BattleDropObj(reward);
            drop.x = field.x + MathUtils.randomIntWithMax(0, field.width);
            drop.y = field.y + MathUtils.randomIntWithMax(0, field.height);
            layer.obj.addChild(drop);
            this.list.push(drop);
            EffectManager.addMovieClip("SEQ_SMOKE", drop.x, drop.y, layer.front, 1, 1.5);
        }
        SoundManager.audio.play("SKILL_BOOM0");
    }
}
