import { Channel } from "../config/ids/Channel";
import type { ChannelInforVO } from "../config/pay/ChannelInforVO";
import { ConstData } from "../core/ConstData";
import { once, single } from "../engine/single";
import { NativeMsgManager } from "./NativeMsgManager";

/** The channels that publish the game, and the one whose accounts are in use. */
export class ChannelProxy {
    static get instance(): ChannelProxy {
        return single(ChannelProxy);
    }

    configs: ChannelInforVO[] = [];
    curInfo!: ChannelInforVO;
    /** The channel that this game came through. */
    private home: ChannelInforVO | null = null;

    constructor() {
        once(ChannelProxy);
    }

    /** In the native app the shell knows the channel. */
    initilize(): Promise<void> | void {
        if (ConstData.isWeb) {
            this.begin(ConstData.PLATFORM <= 0 ? Channel.OWN : ConstData.WEB_CHANNEL);
            return;
        }
        return new Promise(done => {
            NativeMsgManager.addCallback(NativeMsgManager.SETUP, answer => {
                this.begin(JSON.parse(answer).channel);
                done();
            });
            NativeMsgManager.sendNative(NativeMsgManager.SETUP);
        });
    }

    private begin(id: Channel | string): void {
        this.setChannel(id);
        this.home = this.curInfo;
    }

    /** After a logout; the player may have logged in by another platform. */
    goHome(): void {
        if (this.home) this.curInfo = this.home;
    }

    setChannel(id: Channel | string): void {
        const row = this.getInfo(id);
        if (!row) throw new Error(`channel ${id} is unknown`);
        this.curInfo = row;
    }

    getInfo(id: number | string): ChannelInforVO | null {
        return this.configs.find(channel => channel.id === Number(id)) ?? null;
    }
}
