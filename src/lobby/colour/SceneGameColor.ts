/*
 * Runs a game of tapping squares against the clock. overShow starts the timer, lays out the labels
 * and joins the render loop, whose update moves the timer on. Taps drive the rest: when the last
 * square of a wave is gone, onTap starts the next wave, the next round or the win. Both endings
 * call stop first and reach handleQuit through frames or dialogues. The nodes are placed on the
 * shared Layers, so destroy has to remove them one by one.
 */
import type { Container } from "pixi.js";
import { Dialog } from "../../config/ids/Dialog";
import { Lang } from "../../config/Lang";
import { GameCore } from "../../core/GameCore";
import type { IRender } from "../../core/IRender";
import { Layers } from "../../core/Layers";
import { BaseScene } from "../../core/scene/BaseScene";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { SoundManager } from "../../core/sound/SoundManager";
import { FixTimer } from "../../core/timer/FixTimer";
import { MathUtils } from "../../core/utils/MathUtils";
import { MethodUtils } from "../../core/utils/MethodUtils";
import { Ink } from "../../engine/inks";
import { Label } from "../../engine/Label";
import { FILL, place } from "../../engine/Place";
import { Rect } from "../../engine/Rect";
import { setTouch } from "../../engine/Touch";
import type { SecretVO } from "../../model/campaign/SecretVO";
import { takeOnce } from "../../model/takeOnce";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { DialogFrame } from "../../ui/frames/DialogFrame";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import { LobbyText } from "../LobbyText";

/**
 * This is the time for the whole game: the timer is started once and is not reset between waves or
 * rounds.
 */
const SECONDS = 30;
const ROUNDS = 3;
/**
 * Wave n has n squares, so a round takes 1 + 2 + 3 + 4 + 5 = 15 taps and the three rounds take 45.
 */
const WAVES = 5;

/** A minigame behind some secrets of the world map: tap the squares that are a little darker than the rest. */
export class SceneGameColor extends BaseScene<SecretVO> implements IRender {
    override readonly oneWay = true;
    private readonly timer = new FixTimer();
    /**
     * White is needed here because a tint multiplies the colour of the node, so the ground takes
     * on exactly the colour of the round.
     */
    private readonly ground = new Rect("#ffffff");
    private readonly count = new Label("", { size: 44, colour: "#ffffff", outline: "#000000", edge: 4 });
    private readonly task = new Label(Lang.load(LobbyText.COLOURS_TASK), { size: 20, colour: "#ffffff", outline: "#000000", edge: 4 });
    /**
     * Holds the squares of the current wave that are still to be tapped; an empty list means that
     * the wave is done.
     */
    private readonly squares: Container[] = [];
    private round = 0;
    private wave = 0;
    private colour = 0;
    /** The seconds that the label shows. */
    private shown = -1;

    protected override overShow(): void {
        this.timer.start(SECONDS, this.handleLose, this);
        this.ground.eventMode = "none";
        Layers.bgLayer.addChild(this.ground);
        place(this.ground, FILL);
        this.count.align = "center";
        this.count.verticalAlign = "middle";
        this.count.resize(120, 100);
        // The labels lie on the top layer and must not catch taps meant for squares beneath them.
        setTouch(this.count, "none");
        place(this.count, { centerX: 0, centerY: 0 });
        setTouch(this.task, "none");
        place(this.task, { centerX: 0, centerY: 44 });
        Layers.topLayer.addChild(this.count);
        Layers.topLayer.addChild(this.task);
        this.createRound();
        GameCore.render.add(this, false);
        this.playBGM();
    }

    override playBGM(): void {
        SoundManager.music.play("BGM_SECRET");
    }

    /**
     * The text is written only when the rounded number changes, not every frame; shown starts at
     * -1 so that the first frame writes it. Rounding up means that 29.2 seconds left reads as 30,
     * and that 0 does not appear while time remains.
     */
    update(): void {
        const left = Math.ceil(this.timer.leftTime);
        if (left !== this.shown) this.count.text = String(left);
        this.shown = left;
        this.timer.update();
    }

    /**
     * Each round picks a new ground colour and starts again from a wave of one square.
     */
    createRound(): void {
        this.round++;
        this.wave = 0;
        this.colour = MathUtils.randomIntWithMax(0, 0xffffff);
        this.ground.tint = this.colour;
        this.createWave();
    }

    /**
     * Expects that the squares of the wave before are already destroyed, since it empties the list
     * without destroying anything.
     */
    createWave(): void {
        this.wave++;
        this.squares.length = 0;
        for (let i = 0; i < this.wave; i++) {
            const side = MathUtils.randomIntWithMax(60, 100);
            // The limit keeps the number from going negative with a very dark ground: 10 - 25
            // becomes 0.
            const colour = Math.max(0, this.colour - MathUtils.randomIntWithMax(20, 30));
            const square = MethodUtils.drawRect(side, side, 1, colour);
            const x = MathUtils.randomIntWithMax(0, Layers.sw - side) / Layers.scaleX;
            Layers.stand(square, x, MathUtils.randomIntWithMax(0, Layers.sh - side));
            square.eventMode = "static";
            // Each square listens for a single tap, as onTap destroys it and must not run twice
            // for it.
            square.once("pointertap", () => this.onTap(square));
            this.squares.push(Layers.popLayer.addChild(square));
        }
    }

    onTap(square: Container): void {
        SoundManager.audio.play("AUDIO_DROP");
        square.destroy();
        // The square has to leave the list, both so that the wave can end and so that destroy does
        // not meet it a second time.
        this.squares.splice(this.squares.indexOf(square), 1);
        if (this.squares.length) return;
        if (this.wave < WAVES) this.createWave();
        else if (this.round < ROUNDS) this.createRound();
        else this.handleWin();
    }

    /**
     * Leaving the render loop also halts the timer, because update is what advances it. After a
     * win the time can therefore no longer run out.
     */
    private stop(): void {
        this.count.visible = this.task.visible = false;
        GameCore.render.remove(this);
    }

    handleWin(): void {
        this.stop();
        const { status, rewards } = this._param!;
        // The rewards are taken before the frame shows them, so the claim does not depend on the
        // player closing the frame and the dialogue.
        takeOnce(status, rewards, false);
        RewardGetFrame.instance.create(rewards, this.showWinDialog, this);
    }

    showWinDialog(): void {
        DialogFrame.instance.create(Dialog.COLOURS_WON, this.handleQuit, this);
    }

    handleLose(): void {
        this.stop();
        ConfirmFrame.instance.create(Lang.load(LobbyText.COLOURS_TIME_UP), this.handleQuit, this, false, null);
        EffectManager.addScreenColor(Ink.bad, 500, "AUDIO_FAIL");
    }

    handleQuit(): void {
        void SceneManager.instance.create(SceneID.WORLD);
    }

    override destroy(): void {
        super.destroy();
        // This is repeated from stop because the scene may also be destroyed in the middle of a
        // game.
        GameCore.render.remove(this);
        this.timer.destroy();
        // Tapped squares are already gone from the list, so just the remaining ones are destroyed
        // here.
        for (const node of [this.ground, this.count, this.task, ...this.squares]) node.destroy();
        this.squares.length = 0;
    }
}
