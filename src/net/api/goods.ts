import type { Nothing } from "./Api";

export interface MailRecord {
    id: number;
    title: string;
    content: string;
    /** A reward group, as all rewards below. */
    append: string;
    create_time: string;
    /** The client notes 1 once the rewards are taken. */
    status?: number;
}

export interface OrderRecord {
    price: number;
    reward?: string;
    type: number;
    /** The product. */
    id: number;
    /** For a month card: when it ends. */
    extra?: number;
}

/** A paid order whose goods have not arrived. */
export interface PendingOrder {
    order_id: string;
    /** The product. */
    shopid: number;
    create_time: string;
}

export interface WxpayOrder {
    id: string;
    /** The shell reads it. */
    detail: object;
}

export interface GoodsApi {
    mail_reward: [mail: number, rewards: string];
    mail_remove: [mail: unknown, Nothing];
    exchange: [code: string, rewards: string];
    alipay_create_order: [product: number, order: string];
    alipay_confirm_order: [result: string, orderId: string];
    wxpay_create_order: [product: number, WxpayOrder];
    quicksdk_create_order: [product: number, orderId: string];
    indent_confirm: [orderId: string, OrderRecord];
    indent_get_process: [Nothing, PendingOrder[]];
    /** What was paid in a span of time. */
    indent_timepay: [{ start: number; end: number }, number];
}
