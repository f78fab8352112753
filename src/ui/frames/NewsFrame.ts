import { GameCore } from "../../core/GameCore";
import type { IRender } from "../../core/IRender";
import { Layers } from "../../core/Layers";
import { single } from "../../engine/single";
import { ConfirmFrame } from "./ConfirmFrame";
import { DialogFrame } from "./DialogFrame";
import { RewardGetFrame } from "./RewardGetFrame";

/** Messages that can wait until the player has nothing else before him, such as what he has just won. */
export class NewsFrame implements IRender {
    static get instance(): NewsFrame {
        return single(NewsFrame);
    }

    private readonly waiting: [html: string, sound: string][] = [];

    create(html: string, sound: string): void {
        this.waiting.push([html, sound]);
        GameCore.render.add(this, true);
    }

    update(): void {
        if (Layers.isLocked || [RewardGetFrame, ConfirmFrame, DialogFrame].some(({ instance }) => instance.isOpen)) return;
        const [html, sound] = this.waiting.shift()!;
        if (!this.waiting.length) GameCore.render.remove(this);
        ConfirmFrame.instance.create(html, null, null, false, sound);
    }
}
