import type { Container } from "pixi.js";
import type { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { flag, num } from "../cells";

export interface SecretInforVORow extends BaseInforVORow {
    /** 1 gives its reward at once, 2 starts a battle, 3 opens a treasure box, 4 the colour game. */
    func_type: number;
    /** Numbers joined by "&", the reward row first. */
    func_arg: string;
    /** The secret to complete first; 0 = none. */
    open_id?: number;
    /** the scene that shows it: "home", "world", ... */
    scene: string;
    /** On the world scene, the area whose map must be shown. */
    scene_arg?: number;
    /** seconds between two showings */
    delay: number;
    posx: number;
    posy: number;
    /** dialogue before its function */
    dialog?: number;
    /** name of the view that holds it */
    parent: string;
    /** A part of that view that holds it. */
    child?: string;
    /** 1 = the view stands on the pop-up layer */
    pop?: number;
    /** 1 = x grows with the screen's width */
    scale?: number;
}

/** A star hidden somewhere on a scene. */
export class SecretInforVO extends BaseInforVO {
    readonly funcType: number;
    readonly openID: number;
    readonly sceneID: string;
    readonly sceneArg: number;
    readonly delay: number;
    readonly posx: number;
    readonly posy: number;
    readonly dialog: number;
    readonly parent: string;
    readonly child: string;
    readonly isPop: boolean;
    readonly needScale: boolean;
    private readonly args: snum[];

    constructor(row: SecretInforVORow) {
        super(row);
        this.funcType = num(row.func_type);
        this.openID = num(row.open_id);
        this.sceneID = row.scene;
        this.sceneArg = num(row.scene_arg);
        this.delay = num(row.delay);
        this.posx = num(row.posx);
        this.posy = num(row.posy);
        this.dialog = num(row.dialog);
        this.parent = row.parent;
        this.child = row.child ?? "";
        this.isPop = flag(row.pop);
        this.needScale = flag(row.scale);
        this.args = ArrayUtils.stringToSnumArr(row.func_arg);
    }

    getArg(index: number): number {
        return this.args[index]?.v ?? 0;
    }

    /** Whether the star disappears when it is tapped. */
    get canKill(): boolean {
        return this.funcType === 1;
    }

    /** What holds the star: a view on the stage, as `Layers.getUI` finds it, or a part of that view. */
    getContainer(getUI: (name: string, pop: boolean) => Container | null): Container | null {
        const view = getUI(this.parent, this.isPop);
        return view && this.child ? ((Reflect.get(view, this.child) as Container | undefined) ?? null) : view;
    }
}
