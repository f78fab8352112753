/*
 * Blocks touches while an answer is awaited. A call to initilize stores the delay and text, create
 * takes the lock and puts the panel up, and close undoes both. With a positive delay the panel
 * goes up hidden and a timer reveals it, so a close before the time is up stops the reveal. The
 * lock does not wait for the delay.
 */
import { Lang } from "../../config/Lang";
import { Layers } from "../../core/Layers";
import { BasePanel } from "../../core/panel/BasePanel";
import { FixTimer } from "../../core/timer/FixTimer";
import { MethodUtils } from "../../core/utils/MethodUtils";
import { single } from "../../engine/single";
import { UiText } from "../UiText";
import { ServerTipUI } from "./ServerTipUI";

/** Locks touches while waiting for the server, and shows an indicator after a delay. */
export class ServerTipFrame extends BasePanel<ServerTipUI> {
    static get instance(): ServerTipFrame {
        return single(ServerTipFrame);
    }

    protected override readonly view = ServerTipUI;
    protected override readonly outlives = true;
    private readonly timer = new FixTimer(2);
    private delay = 0;
    private text = "";

    constructor() {
        super(true, 0);
    }

    /** The notice shows after `delay` seconds. */
    initilize(delay: number, text: string | null = null, now = false): void {
        this.delay = delay;
        // An empty string takes the default text as well as null, because of the ||.
        this.text = text || Lang.load(UiText.CONNECTING);
        if (now) this.create();
    }

    create(): void {
        Layers.setLock(true, this);
        this.show();
        const { txt, mc } = this._ui;
        txt.text = this.text;
        MethodUtils.mcVisible(mc, true);
        // Comes before the early return, so that a countdown from an earlier create is ended even
        // when this call has no delay.
        this.timer.stop();
        if (this.delay <= 0) return;
        this.setVisible(false);
        this.timer.start(this.delay, () => this.setVisible(true));
    }

    protected override place(): void {
        this.addCenter(this._ui, Layers.topLayer, false);
    }

    override close(): void {
        super.close();
        Layers.setLock(false, this);
        this.timer.stop();
        // The view may not exist yet if close comes before the first create.
        if (this._ui) MethodUtils.mcVisible(this._ui.mc, false);
    }
}
