import { type Container, EventBoundary } from "pixi.js";
import { Stage } from "../engine/Stage";
import { BasePanel } from "./panel/BasePanel";
import { SaveMark } from "./scene/SaveMark";
import { SceneID } from "./scene/SceneID";

/** Names of the buttons that lead back, in order of preference; out of a battle and the town it is the options button. */
const BACK_BUTTONS = ["btnClose", "btnBack", "btnCancel", "btnDeny", "btnOption"];
/** Scenes in which Back may leave the page, as no game is running. */
const EXIT_SCENES: readonly string[] = [SceneID.LOGO, SceneID.TITLE, SceneID.GM];
/** The state of the history entry that we push. */
const PUSHED = "game";

/**
 * The browser's Back button, on phones a swipe from the edge, acts as the screen's own back button. Each use pops the entry that we pushed,
 * so another one is pushed, except in `EXIT_SCENES`, where the page is left.
 */
export function listenBack(): void {
    if (typeof history === "undefined") return;
    // browsers skip history entries that were pushed before the first touch on the page
    addEventListener("pointerup", hold, true);
    addEventListener("popstate", () => {
        if (history.state === PUSHED) return;
        if (closeKeyboard() || goBack() || !EXIT_SCENES.includes(SaveMark.instance.curID)) hold();
        else history.back();
    });
}

function hold(): void {
    if (history.state !== PUSHED) history.pushState(PUSHED, "");
}

/** False when no text field has the focus. */
function closeKeyboard(): boolean {
    const { activeElement: field } = document;
    if (!(field instanceof HTMLInputElement)) return false;
    field.blur();
    return true;
}

/** False when no window is open and the screen has no back button. */
export function goBack(): boolean {
    const boundary = new EventBoundary(Stage.root);
    for (const name of BACK_BUTTONS) {
        const part = named(Stage.root, name).find(one => {
            const { x, y, width, height } = one.getBounds();
            return within(boundary.hitTest(x + width / 2, y + height / 2), one);
        });
        if (part) return part.emit("pointertap", { currentTarget: part } as never);
    }
    const { x, y } = Stage.root.toGlobal({ x: 4, y: Stage.height - 4 });
    const panel = BasePanel.behind(boundary.hitTest(x, y));
    panel?.onBack();
    return !!panel;
}

const named = (node: Container, name: string): Container[] =>
    !node.visible ? [] : [...(node.label === name ? [node] : []), ...node.children.flatMap(child => named(child, name))];

const within = (node: Container | null, group: Container): boolean => node !== null && (node === group || within(node.parent, group));
