/*
 * Shows short effects that clean up after themselves. Most methods take a view from the shared
 * pool, set every property an earlier use may have changed, add it to a parent and start a tween
 * whose last step recycles it. Messages and rewards share `showMessage`, and images share
 * `popImage`. Movie clips return to the pool on their own, and the screen flash is not pooled but
 * destroyed.
 */
import type { Container, Texture } from "pixi.js";
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { Good } from "../../config/ids/Good";
import { Setting } from "../../config/ids/Setting";
import { Lang } from "../../config/Lang";
import { GamePool } from "../../core/clip/GamePool";
import { PoolFactory } from "../../core/clip/PoolFactory";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { Layers } from "../../core/Layers";
import { AssetDict } from "../../core/load/AssetDict";
import { SoundManager } from "../../core/sound/SoundManager";
import type { TextID } from "../../core/texts";
import { MethodUtils } from "../../core/utils/MethodUtils";
import type { ClipData } from "../../engine/ClipData";
import { Ease } from "../../engine/Ease";
import { Image } from "../../engine/Image";
import { type Ink, OUTLINE, shadeOf } from "../../engine/inks";
import { Label } from "../../engine/Label";
import { Tween } from "../../engine/Tween";
import { GoodProxy } from "../../model/good/GoodProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { hasRefill } from "../../model/lord/refill";
import { OptionProxy } from "../../model/option/OptionProxy";
import { platform } from "../../platform/platform";
import { QuickBuyFrame } from "../frames/QuickBuyFrame";
import { UiText } from "../UiText";
import { FallBitmap } from "./FallBitmap";
import { PoolMovieClip } from "./PoolMovieClip";
import { PopText } from "./PopText";
import { RewardText } from "./RewardText";
import { SkillNameClip } from "./SkillNameClip";

/** Short-lived effects and messages: texts, rewards, flying images, clips and flashes. */
export class EffectManager {
    static get pool(): GamePool {
        return GamePool.shared;
    }

    /** A message in the middle of the screen; the height factor 0.5 puts it halfway up. */
    static addPopText(html: string, sound: string | null = "AUDIO_ERROR", height = 1): void {
        // An impatient player gets the same answer once.
        const isShown = Layers.topLayer.children.some(one => one instanceof PopText && one.txt.textFlow === html);
        // Only repeats that are silent or use the error sound are dropped; a message with another
        // sound is shown again even while the first one is up.
        if (isShown && (!sound || sound === "AUDIO_ERROR")) return;
        const view = EffectManager.pool.pop<PopText>("PopText");
        view.text = html;
        EffectManager.showMessage(view, height, sound);
    }

    static addPopLang(id: TextID, sound: string | null = "AUDIO_ERROR"): void {
        EffectManager.addPopText(Lang.load(id), sound);
    }

    /** Offers to buy a good that is short, if it is for sale. For energy the refill is offered first, as that is free or cheaper. */
    static addLackText(good: GoodInforVO | Good, needed = 1): void {
        const info = rowOf(good);
        // Energy is held by the lord, not among the goods, so it is counted separately.
        const held = info.id === Good.ENERGY ? LordProxy.instance.curEnergy.v : GoodProxy.instance.getNum(info.id);
        // The event goes out only for energy and only if there is a refill; its result tells
        // whether the offer was taken up.
        const refilled = info.id === Good.ENERGY && hasRefill() && EventManager.dispatchEvent(EventName.REFILL_ENERGY);
        // The frame is given just the missing amount: 5 needed and 2 held ask for 3.
        if (info.shopPrice > 0 && !refilled) QuickBuyFrame.instance.initilize(info, null, null, needed - held);
        else EffectManager.addPopText(Lang.load(UiText.LACK, null, info.name));
    }

    static addRewardText(good: GoodInforVO | Good, amount: number, height = 1, sound: string | null = "AUDIO_REWARD"): void {
        const view = EffectManager.pool.pop<RewardText>("RewardText");
        view.initilize(rowOf(good), amount);
        EffectManager.showMessage(view, height, sound);
    }

    /** Words that rise over a unit or a place; `pop` makes them jump out and stay a second. */
    static addWordText(
        html: string,
        x: number,
        y: number,
        parent: Container,
        colour: Ink,
        size = 20,
        stroke = 1,
        pop = false,
        rotation = 0,
    ): void {
        const label = EffectManager.pool.pop<Label>("Label");
        // Emptied first, so that each change of style does not render the text again.
        label.text = "";
        label.size = size;
        label.textColor = colour;
        label.strokeColor = OUTLINE;
        label.stroke = 2 * stroke;
        label.textFlow = html;
        // Centres the label on its position. This has to follow the text and its style, as they
        // decide the size: 60 by 20 gives a pivot of 30, 10.
        label.pivot.set(label.textWidth / 2, label.textHeight / 2);
        // A pooled label may still carry the filters of its last use.
        if (label.filters?.length) label.filters = [];
        label.eventMode = "none";
        label.alpha = 1;
        label.position.set(x, y);
        label.angle = rotation;
        label.scale.set(pop ? 0.1 : 1);
        parent.addChild(label);
        const run = Tween.get(label);
        // A jumping word grows for 150 ms, stays for a second and leaves upwards without fading,
        // 1450 ms in all. The others rise 30 pixels, then 20 more while they fade, as both targets
        // count from the starting `y`.
        if (pop)
            run.to({ scale: 1 }, 150, Ease.backOut)
                .wait(1000)
                .to({ y: y - 50 }, 300);
        else run.to({ y: y - 30 }, 500).to({ y: y - 50, alpha: 0 }, 500);
        run.call(() => EffectManager.recycle(label));
    }

    static addFlyImage(source: string, x: number, y: number, toX: number, toY: number, parent: Container, ms = 300): void {
        const image = EffectManager.popImage(source, x, y, parent);
        Tween.get(image)
            .to({ x: toX, y: toY }, ms, Ease.backIn)
            .call(() => EffectManager.recycle(image));
    }

    static addPopImage(source: Texture | string, x: number, y: number, parent: Container, hold = 700, rotation = 0, scale = 0.1): void {
        const image = EffectManager.popImage(source, x, y, parent);
        image.angle = rotation;
        image.scale.set(scale);
        // With the default hold the image is gone after 200 + 700 + 150 = 1050 ms.
        Tween.get(image)
            .to({ scale: 1 }, 200, Ease.backOut)
            .wait(hold)
            .to({ alpha: 0 }, 150)
            .call(() => EffectManager.recycle(image));
    }

    /** Throws an image up; it falls by frame steps and fades by real time. */
    static addFallImage(
        source: string,
        x: number,
        y: number,
        parent: Container,
        speedX: number,
        speedY: number,
        direction: number,
        hold = 500,
    ): void {
        const image = EffectManager.pool.pop<FallBitmap>("FallBitmap");
        // Also enters the image into the frame loop, so it falls while the tween below only waits
        // and fades it.
        image.setup(source, speedX, speedY, direction);
        image.alpha = 1;
        image.position.set(x, y);
        parent.addChild(image);
        Tween.get(image)
            .wait(hold)
            .to({ alpha: 0 }, 150)
            .call(() => {
                // Leaves the frame loop before going to the pool; otherwise the image would go on
                // moving there, and its next `setup` would enter it a second time.
                image.recyle();
                EffectManager.recycle(image);
            });
    }

    /** Plays an animation once; a factor of -1 mirrors it. */
    static addMovieClip(
        source: ClipData | string | null,
        x: number,
        y: number,
        parent: Container,
        factorX = 1,
        scale = 1,
        factorY = 1,
    ): void {
        const data = typeof source === "string" ? AssetDict.getAni(source) : source;
        // Without a clip, or if the name finds none, nothing is played and no view is taken from
        // the pool.
        if (!data) return;
        const clip = EffectManager.pool.pop<PoolMovieClip>("PoolMovieClip");
        // The factors carry only the sign or stretch: scale 0.5 with `factorX` -1 gives -0.5
        // across and 0.5 down.
        clip.scale.set(scale * factorX, scale * factorY);
        clip.position.set(x, y);
        // Starts the clip without a loop. No tween recycles it here, as `PoolMovieClip` does that
        // when it completes.
        clip.setSquences(data, false);
        parent.addChild(clip);
    }

    /** Flashes the whole screen in a colour. */
    static addScreenColor(colour: Ink, ms = 500, sound: string | null = null): void {
        // `lightOf` halves each channel and adds 128, so ff0000 becomes ff8080. Its mask drops the
        // bit that the shift pushes into the neighbouring channel.
        const flash = MethodUtils.drawRect(Layers.sw, Layers.sh, 1, lightOf(colour));
        // Lets touches through to the game while the flash covers the screen.
        flash.eventMode = "none";
        Layers.topLayer.addChild(flash);
        Tween.get(flash)
            .to({ alpha: 0 }, ms, Ease.quadOut)
            .call(() => flash.destroy());
        if (sound) SoundManager.audio.play(sound);
    }

    static shakePhone(on: boolean): void {
        if (OptionProxy.instance.isOpen(Setting.SHAKE)) platform?.shake(on);
    }

    private static showMessage(view: PopText | RewardText, height: number, sound: string | null): void {
        // The end of the rise is counted from this value: with `hh` at 300 a factor of 0.5 starts
        // at 150 and ends at 50.
        const y = Layers.hh * height;
        view.position.set(Layers.hw, y);
        view.scale.set(0.1);
        Layers.topLayer.addChild(view);
        Tween.get<Container>(view)
            .to({ scale: 1 }, 150, Ease.backOut)
            .wait(1000)
            .to({ y: y - 100 }, 300)
            .call(() => EffectManager.recycle(view));
        if (sound) SoundManager.audio.play(sound);
    }

    /**
     * Takes an image from the pool and resets it, as the last use may have left it transparent,
     * turned or scaled. Callers change angle and scale only afterwards.
     */
    private static popImage(source: Texture | string, x: number, y: number, parent: Container): Image {
        const image = EffectManager.pool.pop<Image>("Image");
        image.source = source;
        image.anchor.set(0.5);
        image.scale.set(1);
        image.alpha = 1;
        image.angle = 0;
        image.eventMode = "none";
        image.position.set(x, y);
        return parent.addChild(image);
    }

    /**
     * Takes the view off its parent before pooling it, so that it isn't on screen while it waits.
     * Callers must not touch it after this.
     */
    private static recycle(view: Container): void {
        view.removeFromParent();
        EffectManager.pool.push(view);
    }
}

/** A lighter tone of the colour, as a full-screen flash in a pure one is too harsh. */
const lightOf = (colour: Ink): number => ((Number.parseInt(shadeOf(colour, "pure").slice(1), 16) >> 1) & 0x7f7f7f) + 0x808080;

/**
 * Accepts an id or a finished row, so the public methods can be called with either.
 */
const rowOf = (good: GoodInforVO | Good): GoodInforVO => (typeof good === "number" ? GoodProxy.instance.row(good) : good);

// The property names are the keys used with `pool.pop`, so renaming a class here means changing
// those strings too.
PoolFactory.register({ FallBitmap, Image, Label, PoolMovieClip, PopText, RewardText, SkillNameClip });
