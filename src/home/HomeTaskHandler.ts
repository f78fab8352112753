import { Container } from "pixi.js";
import { Layers } from "../core/Layers";
import { AssetDict } from "../core/load/AssetDict";
import { SoundManager } from "../core/sound/SoundManager";
import { MovieClip } from "../engine/MovieClip";
import { Tween } from "../engine/Tween";
import { TaskProxy } from "../model/task/TaskProxy";
import { UnlockProxy } from "../model/unlock/UnlockProxy";
import { PopText } from "../ui/effects/PopText";
import { reveal } from "../ui/reveal";
import type { HomeUI } from "./HomeUI";

/** Stage position from which the arrow flies: beside the task bar. */
const START = { x: 45, y: 240 };
/** Arrow to the task bar, where the reward can be claimed: name of the part, x, y and rotation. */
const REWARD = ["btnTask", "225", "17", "180"];
/** Arrow to the button of the next feature, where a present can be claimed. */
const PRESENT = ["btnUnlock", "205", "17", "180"];

/** Claims the reward of the main task when it is complete, else points an arrow to where it is done. */
export class HomeTaskHandler {
    private tip: PopText | null = null;
    private arrow: MovieClip | null = null;
    /** The arrow's target: name of the part, x, y and rotation. */
    private way: readonly string[] = [];

    constructor(private readonly ui: HomeUI) {}

    check(): void {
        const { instance: chain } = TaskProxy;
        const task = chain.curTaskInfo;
        if (!task || chain.isEnd) return;
        if (chain.claim()) {
            this.ui.refreshTask();
            this.hideAll();
            return;
        }
        if (task.tip) this.showTop(task.tip);
        this.point(task.guide);
    }

    /** Shows the arrow without a tap on the task bar, also to presents and rewards that can be claimed. */
    lead(): void {
        const { nextStep, curTaskInfo: task, isEnd, isComplete } = TaskProxy.instance;
        const isFree = UnlockProxy.instance.canGet;
        if (!isFree && (isEnd || !nextStep)) return;
        const way = isFree ? PRESENT : isComplete ? REWARD : nextStep!.guide;
        if (this.arrow?.visible && way === this.way) return;
        this.point(way);
        if (way === nextStep?.guide && nextStep !== task && nextStep.tip) this.showTop(nextStep.tip);
    }

    private point(way: readonly string[]): void {
        this.way = way;
        const [name, x, y, rotation] = way;
        const target = this.ui[name as keyof HomeUI];
        if (target instanceof Container) this.showArrow(target, Number(x), Number(y), Number(rotation));
    }

    showTop(text: string): void {
        if (!this.tip) {
            this.tip = new PopText();
            this.tip.scale.set(0.8);
        }
        Layers.stand(this.tip, 480, 100);
        this.tip.text = text;
        Layers.topLayer.addChild(this.tip);
    }

    /** The arrow flies to the target, spinning. */
    showArrow(target: Container, x: number, y: number, rotation: number): void {
        if (!this.arrow) {
            this.arrow = new MovieClip(AssetDict.getAni("SEQ_GUIDE_ARROW"));
            this.arrow.eventMode = "none";
        }
        const { arrow } = this;
        Tween.removeTweens(arrow);
        arrow.position.copyFrom(target.toLocal(START, Layers.stage));
        arrow.angle = 0;
        arrow.visible = true;
        target.addChild(arrow);
        arrow.play();
        reveal(target, x, y);
        Tween.get(arrow).to({ x, y, angle: rotation + 2160 }, 500);
        SoundManager.audio.play("AUDIO_ROTATE");
    }

    hideAll(): void {
        if (this.tip) this.tip.visible = false;
        if (!this.arrow) return;
        this.arrow.visible = false;
        this.arrow.stop();
    }

    destroy(): void {
        if (this.arrow) {
            Tween.removeTweens(this.arrow);
            this.arrow.stop();
            this.arrow.removeFromParent();
        }
        this.tip?.destroy();
        this.arrow = this.tip = null;
    }
}
