/*
 * Runs a short tapping game whose coin count goes into a gold purchase. Start checks the remaining
 * uses and the price and then starts the timer; while it runs, each tap on the box throws one
 * pooled coin and adds it to the list. When time is up the length of that list is handed to
 * buyGold, the result is saved and told, and the coins return to the pool. The list is therefore
 * both the score of the round and the record of what must be removed from the screen.
 */
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { SinglePool } from "../../core/clip/SinglePool";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import type { TextID } from "../../core/texts";
import { FixTimer } from "../../core/timer/FixTimer";
import { MathUtils } from "../../core/utils/MathUtils";
import { Ease } from "../../engine/Ease";
import { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import { Tween } from "../../engine/Tween";
import { GoodProxy } from "../../model/good/GoodProxy";
import { buyGold, goldPrice } from "../../model/lord/refill";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { AssetText } from "./AssetText";
import { GoldAddUI } from "./GoldAddUI";

const SECONDS = 3;
const COIN = "ICON1000_png";
/**
 * Text for each multiplier. The lookup in tell is unchecked, so a multiplier that buyGold can
 * return needs an entry here.
 */
const WORDS: Record<number, TextID> = {
    1: AssetText.GOLD_PLAIN,
    2: AssetText.GOLD_DOUBLE,
    4: AssetText.GOLD_FOURFOLD,
    10: AssetText.GOLD_TENFOLD,
};

/** Buys gold. The player taps a box for three seconds; more coins raise the chance of a multiplier. */
export class GoldAddPanel extends TweenPanel<GoldAddUI> {
    protected override readonly view = GoldAddUI;
    protected override readonly daily = true;
    private readonly timer = new FixTimer(2);
    private readonly pool = new SinglePool(Image);
    /**
     * Coins thrown in the current round. They lie on the pop layer, not inside this panel, so this
     * list is what clean uses to find them.
     */
    private readonly list: Image[] = [];

    constructor() {
        super();
        this.open_mask_touch = false;
    }

    override show(): void {
        super.show();
        this._ui.refresh();
    }

    override onPanel({ nameType }: PanelEvent<GoldAddUI>): void {
        if (nameType === "btnStart") this.handleStart();
        else if (nameType === "btnBox") this.handleBox();
        else this.close();
    }

    handleStart(): void {
        // The checks run in order: uses left first, then ingots. Nothing is bought yet; the
        // purchase happens in onTimeout.
        const { markVO } = this._ui;
        if (markVO.isFinish) EffectManager.addPopLang(AssetText.NO_SHAKES_LEFT);
        else if (goldPrice() > GoodProxy.instance.getNum(Good.INGOT)) EffectManager.addLackText(Good.INGOT);
        else {
            // Hides the start button before the timer begins, so a second round cannot be started
            // from it during the first.
            this._ui.setStartEnabled(false);
            this.timer.start(SECONDS, this.onTimeout, this);
            SoundManager.audio.play("AUDIO_CONFIRM");
        }
    }

    /** Throws a coin to the left or the right. */
    handleBox(): void {
        // Taps before the start or after the end throw nothing and so do not add to the coin
        // count.
        if (!this.timer.running) return;
        const coin = this.pool.pop();
        coin.source = COIN;
        // Keeps flying coins from catching the taps meant for the box beneath them.
        coin.eventMode = "none";
        // The source is set first because the coin's own size is needed to centre it on the middle
        // of the layer.
        coin.position.set(Layers.hw - coin.width / 2, Layers.hh - coin.height / 2);
        Layers.popLayer.addChild(coin);
        this.list.push(coin);
        // Each axis is drawn on its own. For a width of 1000 the target x lies in 0 to 400 or in
        // 600 to 1000, so the middle fifth stays free.
        Tween.get(coin).to({ x: aside(Layers.sw), y: aside(Layers.sh) }, 350, Ease.backOut);
        SoundManager.audio.play("AUDIO_DROP", 0);
    }

    private async onTimeout(): Promise<void> {
        // The coins are counted before the await and before clean empties the list.
        const bought = buyGold(this.list.length);
        await StoreProxy.instance.saveAwait();
        EventManager.dispatchEvent(EventName.REFRESH_ASSET);
        // The panel may have stopped being active while the save was pending. The asset refresh
        // above is sent regardless, but the window is then left alone.
        if (!this._active) return;
        if (bought) this.tell(bought);
        // Emptying the list also resets the score, so it has to happen before the start button
        // comes back.
        this.clean();
        this._ui.setStartEnabled(true);
        this._ui.refresh();
    }

    private tell({ gold, times }: { gold: number; times: number }): void {
        ConfirmFrame.instance.create(
            Lang.load(WORDS[times], Ink.good, gold),
            null,
            null,
            false,
            times > 1 ? "AUDIO_LEVELUP" : "AUDIO_REWARD",
        );
        if (times > 1) EffectManager.addScreenColor(Ink.plain, 500);
    }

    private clean(): void {
        for (const coin of this.list) {
            // Stops the flight first, so that a coin reused from the pool is not still moved by
            // its old tween.
            Tween.removeTweens(coin);
            coin.removeFromParent();
            this.pool.push(coin);
        }
        this.list.length = 0;
    }

    override destroy(): void {
        super.destroy();
        // Returns coins of an unfinished round to the pool before the pool itself is cleaned.
        // Destroying the panel alone would not reach them, as they belong to the pop layer.
        this.clean();
        this.pool.clean();
        this.timer.destroy();
    }
}

/** A random position in the first or the last 40 % of the size. */
const aside = (size: number): number => MathUtils.randomNum(0, 0.4 * size) + (MathUtils.checkOdds(50) ? 0.6 * size : 0);
