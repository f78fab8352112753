/*
 * Holds the list of game servers and looks them up by channel or by ID.
 */
import type { ServerInforVO } from "../config/pay/ServerInforVO";
import { once, single } from "../engine/single";
import { ChannelProxy } from "./ChannelProxy";

/** The game servers. */
export class ServerProxy {
    static get instance(): ServerProxy {
        return single(ServerProxy);
    }

    configs: ServerInforVO[] = [];

    constructor() {
        once(ServerProxy);
    }

    /** Those of the current channel. */
    get supportList(): ServerInforVO[] {
        const { id } = ChannelProxy.instance.curInfo;
        // Filtered anew at each access, so it follows changes of the list and of the current
        // channel.
        return this.configs.filter(server => server.channelArr.includes(id));
    }

    getInfo(sid: number): ServerInforVO | null {
        // With duplicate IDs the first entry wins; an unknown ID gives null.
        return this.configs.find(server => server.sid === sid) ?? null;
    }
}
