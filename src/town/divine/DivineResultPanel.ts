/*
 * Plays a divination from the falling or spinning lots to the open result. open() takes the lock,
 * fills the view and places hidden lots above their resting place; showOne, showMulti and showGua
 * then move them in different ways. Draws end in finish(), which may add a hero's entrance, while
 * a single hexagram goes straight to reveal(). The lock is released in reveal(), so a new way of
 * showing results must end there too.
 */
import { MovieClipSeq } from "../../core/clip/MovieClipSeq";
import type { IRender } from "../../core/IRender";
import { Layers } from "../../core/Layers";
import { AssetDict } from "../../core/load/AssetDict";
import { CenterPanel } from "../../core/panel/CenterPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import type { TextID } from "../../core/texts";
import { LoopTimer } from "../../core/timer/LoopTimer";
import { Ease } from "../../engine/Ease";
import { Ink } from "../../engine/inks";
import { place } from "../../engine/Place";
import { tapOnce } from "../../engine/SecondTap";
import { Tween } from "../../engine/Tween";
import { vassalNews } from "../../model/hero/vassalNews";
import type { Divine_Reward_Good_VO } from "../../model/town/Divine_Reward_Good_VO";
import { Divine_Reward_Hero_VO } from "../../model/town/Divine_Reward_Hero_VO";
import type { DivineReward } from "../../model/town/DivineChouHandler";
import { EffectManager } from "../../ui/effects/EffectManager";
import { Divine_Result_Good_Item } from "./Divine_Result_Good_Item";
import { Divine_Result_Hero_Animation } from "./Divine_Result_Hero_Animation";
import { Divine_Result_Hero_Item } from "./Divine_Result_Hero_Item";
import { DivineHeroUI } from "./DivineHeroUI";
import type { DivineResultItem } from "./DivineResultItem";
import { DivineResultUI } from "./DivineResultUI";
import { DivineText } from "./DivineText";

/**
 * Horizontal distance between the origins of neighbouring lots.
 */
const STEP = 96;
/** Final y of a lot. */
const REST = 200;
/**
 * Starting y of a lot before it falls.
 */
const ABOVE = -500;
/**
 * Shorter than the 400 ms fall, so a lot sets off while those before it are still moving.
 */
const DROP_SECONDS = 0.08;
/** More lots than this are revealed with a flash. */
const FEW = 5;

/** Shows the results of a divination: falling lots, a flash, and the animation for a new hero. */
export class DivineResultPanel extends CenterPanel<DivineResultUI> implements IRender {
    protected override readonly view = DivineResultUI;
    private readonly timer = new LoopTimer();
    private readonly effect = new MovieClipSeq();
    private readonly spin = new Divine_Result_Hero_Animation();
    private items: DivineResultItem[] = [];
    /**
     * Index of the lot that drop() releases next.
     */
    private next = 0;
    /**
     * Set from open() until the hero's animation ends or is skipped; while it is set, a tap on the
     * mask does not close the panel.
     */
    private entrance: DivineHeroUI | null = null;

    constructor() {
        super(true, 1, "UI_SCREEN_BG2_jpg");
        this.open_mask_touch = true;
    }

    override layout(): void {
        super.layout();
        tapOnce(this._mask!);
        const { effect } = this;
        effect.position.set(Layers.hw, Layers.hh);
        // Rounded up so that the flash is enlarged in whole steps: a width of 1000 gives 4, and
        // 1001 gives 5.
        effect.scale.set(Math.ceil(Layers.sw / 250));
        effect.visible = false;
        effect.on("complete", this.finish, this);
        // The flash lies in the top layer and not in this panel's view, so update() advances it
        // and destroy() disposes of it by hand.
        Layers.topLayer.addChild(effect);
        this.animate("always");
    }

    update(): void {
        if (!this.isOpen) return;
        if (this.effect.visible) this.effect.update();
        this.timer.update();
    }

    showOne(result: DivineReward): void {
        this.open([result], DivineText.SEE_WHO_CAME, 1);
        const [item] = this.items;
        Tween.get(item)
            .to({ y: REST }, 500, Ease.backOut)
            .wait(300)
            .call(() => this.finish());
        SoundManager.audio.play("AUDIO_QIAN_SHOW");
    }

    showMulti(results: readonly DivineReward[], title = DivineText.SEE_WHO_CAME): void {
        // The width spans the gaps between the lots plus 30: ten lots give 96 × 9 + 30 = 894.
        this.open(results, title, STEP * (results.length - 1) + 30);
        this.next = 0;
        // Started before the first drop, because drop() stops the timer once the last lot is
        // released. With a single result the other order would leave it running.
        this.timer.start(DROP_SECONDS, this.drop, this);
        this.drop();
    }

    showGua(result: Divine_Reward_Good_VO): void {
        // The amount decides the outcome: 2 still counts as failed, 3 as right.
        const failed = result.rewardVO.amount <= 2;
        this.open([result], failed ? DivineText.TELLING_FAILED : DivineText.TELLING_RIGHT, 60);
        const [item] = this.items;
        this.spin.start(item, () => {
            // finish() is not used here, since the colour and sound depend on the outcome and a
            // hexagram brings no hero entrance.
            this.reveal();
            if (failed) EffectManager.addScreenColor(Ink.accent, 500, "AUDIO_FAIL");
            else EffectManager.addScreenColor(Ink.good, 500, "AUDIO_REWARD_FUNC");
        });
    }

    private open(results: readonly DivineReward[], title: TextID, width: number): void {
        Layers.setLock(true, this);
        this.show();
        const came = newcomers(results);
        // Also empties the group, so it has to run before the new lots are added.
        this._ui.initilize(title, vassalNews(came.map(({ heroInfo }) => heroInfo.id)));
        const { group } = this._ui;
        group.width = width;
        // The origin of a lot is its middle, so a row is measured one lot too narrow.
        place(group, { centerX: results.length > 1 ? 15 : 0 });
        this.items = results.map((result, i) => {
            const item = result instanceof Divine_Reward_Hero_VO ? new Divine_Result_Hero_Item() : new Divine_Result_Good_Item();
            // The cast is needed because item may be either class and their initData methods take
            // different results; the instanceof test has already paired them correctly.
            item.initData(result as never);
            item.position.set(STEP * i, ABOVE);
            return group.addChild(item);
        });
        const best = bestOf(came);
        // Built now but added to the view in finish(), after the lots are revealed. It stays null
        // if no hero is new or gained stars.
        this.entrance = best && new DivineHeroUI(best);
    }

    private drop(): void {
        const item = this.items[this.next++];
        Tween.get(item).to({ y: REST }, 400, Ease.backOut);
        SoundManager.audio.play("AUDIO_QIAN_SHOW", 0);
        if (this.next < this.items.length) return;
        this.timer.stop();
        // Up to five lots are revealed as soon as the last one starts to fall. From six on,
        // finish() waits for the "complete" event of the flash.
        if (this.items.length <= FEW) this.finish();
        else {
            this.effect.setSquences(AssetDict.getAni("SEQ_DIVINE_RESULT_EFFECT"), false);
            this.effect.visible = true;
            SoundManager.audio.play("AUDIO_DIVINE_EFFECT");
        }
    }

    private finish(): void {
        this.effect.visible = false;
        this.reveal();
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_REWARD_FUNC");
        if (this.entrance) {
            this._ui.addChild(this.entrance);
            this.entrance.play(() => this.endEntrance());
        }
    }

    private reveal(): void {
        // Releases the lock taken in open() under the same owner.
        Layers.setLock(false, this);
        this._ui.setExtraVisible(true);
        for (const item of this.items) item.group.visible = true;
    }

    /**
     * May be called repeatedly: the animation's end, a tap and destroy() all come here, and the
     * null check makes later calls do nothing.
     */
    private endEntrance(): void {
        this.entrance?.destroy();
        this.entrance = null;
    }

    /** The first tap skips the hero's animation, the next one closes. */
    override onMask(): void {
        if (this.entrance) this.endEntrance();
        else this.close();
    }

    override close(): void {
        super.close();
        // Closing may cut an animation short, so its sounds are stopped along with it.
        SoundManager.audio.stopAll();
    }

    override destroy(): void {
        this.endEntrance();
        // A running tween would go on moving a destroyed lot, and the one in showOne would still
        // call finish().
        for (const item of this.items) Tween.removeTweens(item);
        super.destroy();
        this.effect.destroy();
        this.timer.destroy();
        this.spin.destroy();
    }
}

/** The heroes who are new or gained stars. */
const newcomers = (results: readonly DivineReward[]): Divine_Reward_Hero_VO[] =>
    results.filter(result => result instanceof Divine_Reward_Hero_VO).filter(({ token }) => !token);

/** The rarest new hero, for whom the animation is played. */
function bestOf(came: readonly Divine_Reward_Hero_VO[]): Divine_Reward_Hero_VO | null {
    // Sorts a copy, since sort() changes its array and came is readonly. Rarity comes first and
    // stars break ties: rarity 3 with 1 star beats rarity 2 with 5 stars. An empty list gives
    // null.
    return [...came].sort((a, b) => b.heroInfo.rare - a.heroInfo.rare || b.star - a.star)[0] ?? null;
}
