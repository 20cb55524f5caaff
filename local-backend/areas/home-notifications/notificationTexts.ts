import { mapTexts, texts } from '../../seed/languages'

/**
 * Texts of the back end, by template. {from} is the user who caused the notification, {id} the transaction.
 */
const SENTENCES: Record<string, string> = {
  START_WORKFLOW:
    '<b>{from}</b> has submitted expense <b>{id}</b> for approval.|<b>{from}</b> đã gửi chi phí <b>{id}</b> để phê duyệt.|<b>{from}</b> 已提交费用 <b>{id}</b> 等待审批。|<b>{from}</b> ส่งค่าใช้จ่าย <b>{id}</b> เพื่อขออนุมัติแล้ว|<b>{from}</b> 已送出費用 <b>{id}</b> 等待核准。|<b>{from}</b> telah mengajukan pengeluaran <b>{id}</b> untuk disetujui.',
  EXPENSE_APPROVAL:
    'Expense <b>{id}</b> of <b>{from}</b> is waiting for your approval.|Chi phí <b>{id}</b> của <b>{from}</b> đang chờ bạn phê duyệt.|<b>{from}</b> 的费用 <b>{id}</b> 等待你审批。|ค่าใช้จ่าย <b>{id}</b> ของ <b>{from}</b> รอการอนุมัติจากคุณ|<b>{from}</b> 的費用 <b>{id}</b> 等待你核准。|Pengeluaran <b>{id}</b> dari <b>{from}</b> menunggu persetujuan Anda.',
  OWNER_DELEGATE:
    '<b>{from}</b> has handed expense <b>{id}</b> over to you.|<b>{from}</b> đã chuyển chi phí <b>{id}</b> cho bạn.|<b>{from}</b> 已将费用 <b>{id}</b> 转交给你。|<b>{from}</b> โอนค่าใช้จ่าย <b>{id}</b> ให้คุณแล้ว|<b>{from}</b> 已將費用 <b>{id}</b> 轉交給你。|<b>{from}</b> telah menyerahkan pengeluaran <b>{id}</b> kepada Anda.',
  APPROVER_DELEGATE:
    '<b>{from}</b> asks you to decide on expense <b>{id}</b> in their place.|<b>{from}</b> nhờ bạn phê duyệt chi phí <b>{id}</b> thay.|<b>{from}</b> 请你代为审批费用 <b>{id}</b>。|<b>{from}</b> ขอให้คุณอนุมัติค่าใช้จ่าย <b>{id}</b> แทน|<b>{from}</b> 請你代為核准費用 <b>{id}</b>。|<b>{from}</b> meminta Anda memutuskan pengeluaran <b>{id}</b> sebagai penggantinya.',
  APPROVER_REJECT:
    '<b>{from}</b> has rejected your expense <b>{id}</b>.|<b>{from}</b> đã từ chối chi phí <b>{id}</b> của bạn.|<b>{from}</b> 驳回了你的费用 <b>{id}</b>。|<b>{from}</b> ปฏิเสธค่าใช้จ่าย <b>{id}</b> ของคุณ|<b>{from}</b> 駁回了你的費用 <b>{id}</b>。|<b>{from}</b> menolak pengeluaran Anda <b>{id}</b>.',
  APPROVER_COMPLETE:
    '<b>{from}</b> has approved your expense <b>{id}</b>.|<b>{from}</b> đã phê duyệt chi phí <b>{id}</b> của bạn.|<b>{from}</b> 批准了你的费用 <b>{id}</b>。|<b>{from}</b> อนุมัติค่าใช้จ่าย <b>{id}</b> ของคุณแล้ว|<b>{from}</b> 核准了你的費用 <b>{id}</b>。|<b>{from}</b> menyetujui pengeluaran Anda <b>{id}</b>.',
  EXPENSE_COMPLETE:
    'Your expense <b>{id}</b> has been approved by everybody.|Chi phí <b>{id}</b> của bạn đã được mọi người phê duyệt.|你的费用 <b>{id}</b> 已通过全部审批。|ค่าใช้จ่าย <b>{id}</b> ของคุณได้รับการอนุมัติครบทุกคนแล้ว|你的費用 <b>{id}</b> 已通過全部核准。|Pengeluaran Anda <b>{id}</b> telah disetujui oleh semua pihak.',
  REMINDER_OWNER:
    'Expense <b>{id}</b> is still a draft. Submit it before the month ends.|Chi phí <b>{id}</b> vẫn là bản nháp. Hãy gửi trước khi hết tháng.|费用 <b>{id}</b> 仍是草稿，请在月底前提交。|ค่าใช้จ่าย <b>{id}</b> ยังเป็นฉบับร่าง โปรดส่งก่อนสิ้นเดือน|費用 <b>{id}</b> 仍是草稿，請在月底前送出。|Pengeluaran <b>{id}</b> masih berupa draf. Ajukan sebelum akhir bulan.',
  REMINDER_APPROVER:
    '<b>{from}</b> has been waiting three days for your decision on expense <b>{id}</b>.|<b>{from}</b> đã chờ bạn quyết định về chi phí <b>{id}</b> ba ngày.|<b>{from}</b> 等你审批费用 <b>{id}</b> 已有三天。|<b>{from}</b> รอการตัดสินใจของคุณเรื่องค่าใช้จ่าย <b>{id}</b> มาสามวันแล้ว|<b>{from}</b> 等你核准費用 <b>{id}</b> 已有三天。|<b>{from}</b> sudah tiga hari menunggu keputusan Anda atas pengeluaran <b>{id}</b>.',
  EXPENSE_CANCELED:
    '<b>{from}</b> has cancelled expense <b>{id}</b>.|<b>{from}</b> đã hủy chi phí <b>{id}</b>.|<b>{from}</b> 取消了费用 <b>{id}</b>。|<b>{from}</b> ยกเลิกค่าใช้จ่าย <b>{id}</b> แล้ว|<b>{from}</b> 取消了費用 <b>{id}</b>。|<b>{from}</b> membatalkan pengeluaran <b>{id}</b>.',
  EXPENSE_EXPIRED:
    'Expense <b>{id}</b> has expired. Please submit it again.|Chi phí <b>{id}</b> đã hết hạn. Vui lòng gửi lại.|费用 <b>{id}</b> 已过期，请重新提交。|ค่าใช้จ่าย <b>{id}</b> หมดอายุแล้ว โปรดส่งใหม่อีกครั้ง|費用 <b>{id}</b> 已過期，請重新送出。|Pengeluaran <b>{id}</b> sudah kedaluwarsa. Silakan ajukan lagi.',
  birthday:
    "Today is <b>{from}</b>'s birthday. Send your wishes!|Hôm nay là sinh nhật <b>{from}</b>. Gửi lời chúc nhé!|今天是 <b>{from}</b> 的生日，送上祝福吧！|วันนี้เป็นวันเกิดของ <b>{from}</b> ส่งคำอวยพรกันเถอะ!|今天是 <b>{from}</b> 的生日，送上祝福吧！|Hari ini ulang tahun <b>{from}</b>. Kirim ucapanmu!",
  fullYear:
    '<b>{from}</b> joined zuRidor on this day. Say thank you for another year together!|<b>{from}</b> gia nhập zuRidor vào ngày này. Cảm ơn thêm một năm đồng hành!|<b>{from}</b> 在今天加入 zuRidor，感谢又一年的同行！|<b>{from}</b> เข้าร่วม zuRidor ในวันนี้ ขอบคุณสำหรับอีกหนึ่งปีที่อยู่ด้วยกัน!|<b>{from}</b> 在今天加入 zuRidor，感謝又一年的同行！|<b>{from}</b> bergabung dengan zuRidor pada hari ini. Terima kasih untuk satu tahun lagi bersama!',
}

export const EXPENSE_TEMPLATES = Object.keys(SENTENCES).filter((key) => key === key.toUpperCase())

/** A sentence in the languages of the app. */
export const wordedFor = (key: string, values: { from: string; id?: string }) =>
  mapTexts(texts(SENTENCES[key] ?? ''), (sentence) => ({
    message: sentence.replace('{from}', values.from).replace('{id}', values.id ?? ''),
  }))
