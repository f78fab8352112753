/*
 * Builds the scrolling server list and its close button. The list gets its data once, in the
 * constructor, and `initilize` refreshes the rows, whose highlight depends on the server chosen
 * last.
 */
import type { ServerInforVO } from "../config/pay/ServerInforVO";
import { ListScroller } from "../core/comp/ListScroller";
import { LayoutEUI } from "../core/panel/LayoutEUI";
import type { Image } from "../engine/Image";
import { ServerProxy } from "../platform/ServerProxy";
import { ServerItem } from "./ServerItem";

export class ServerUI extends LayoutEUI {
    declare readonly btnClose: Image;
    private readonly list = new ListScroller<ServerInforVO>();

    constructor() {
        super("SERVER_UI");
        this.list.setPosition(150, 107, 660, 360);
        this.list.setRender(ServerItem, { kind: "vertical", gap: 10 });
        this.list.dataList = ServerProxy.instance.supportList;
        this.addChild(this.list);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(): void {
        this.list.refresh();
    }
}
