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
    '<b>{from}</b> has passed expense <b>{id}</b> on to you for a decision.|<b>{from}</b> đã chuyển chi phí <b>{id}</b> để bạn quyết định.|<b>{from}</b> 已将费用 <b>{id}</b> 转给你审批。|<b>{from}</b> ส่งต่อค่าใช้จ่าย <b>{id}</b> ให้คุณพิจารณาแล้ว|<b>{from}</b> 已將費用 <b>{id}</b> 轉給你核准。|<b>{from}</b> telah meneruskan pengeluaran <b>{id}</b> kepada Anda untuk diputuskan.',
  APPROVER_DELEGATE:
    'The decision on expense <b>{id}</b> of <b>{from}</b> has been delegated to you.|Bạn được ủy quyền quyết định chi phí <b>{id}</b> của <b>{from}</b>.|<b>{from}</b> 的费用 <b>{id}</b> 已委派给你审批。|คุณได้รับมอบหมายให้พิจารณาค่าใช้จ่าย <b>{id}</b> ของ <b>{from}</b>|<b>{from}</b> 的費用 <b>{id}</b> 已委派給你核准。|Keputusan atas pengeluaran <b>{id}</b> dari <b>{from}</b> telah didelegasikan kepada Anda.',
  APPROVER_REJECT:
    '<b>{from}</b> has rejected your expense <b>{id}</b>.|<b>{from}</b> đã từ chối chi phí <b>{id}</b> của bạn.|<b>{from}</b> 拒绝了你的费用 <b>{id}</b>。|<b>{from}</b> ปฏิเสธค่าใช้จ่าย <b>{id}</b> ของคุณ|<b>{from}</b> 拒絕了你的費用 <b>{id}</b>。|<b>{from}</b> menolak pengeluaran Anda <b>{id}</b>.',
  APPROVER_COMPLETE:
    '<b>{from}</b> has approved your expense <b>{id}</b>.|<b>{from}</b> đã phê duyệt chi phí <b>{id}</b> của bạn.|<b>{from}</b> 批准了你的费用 <b>{id}</b>。|<b>{from}</b> อนุมัติค่าใช้จ่าย <b>{id}</b> ของคุณแล้ว|<b>{from}</b> 核准了你的費用 <b>{id}</b>。|<b>{from}</b> menyetujui pengeluaran Anda <b>{id}</b>.',
  EXPENSE_COMPLETE:
    'Your expense <b>{id}</b> has been approved by everybody.|Chi phí <b>{id}</b> của bạn đã được mọi người phê duyệt.|你的费用 <b>{id}</b> 已通过全部审批。|ค่าใช้จ่าย <b>{id}</b> ของคุณได้รับการอนุมัติครบทุกคนแล้ว|你的費用 <b>{id}</b> 已完成所有簽核。|Pengeluaran Anda <b>{id}</b> telah disetujui oleh semua pihak.',
  REMINDER_OWNER:
    'Your expense <b>{id}</b> is still waiting for approval.|Chi phí <b>{id}</b> của bạn vẫn đang chờ phê duyệt.|你的费用 <b>{id}</b> 仍在等待审批。|ค่าใช้จ่าย <b>{id}</b> ของคุณยังรอการอนุมัติ|你的費用 <b>{id}</b> 仍在等待核准。|Pengeluaran Anda <b>{id}</b> masih menunggu persetujuan.',
  REMINDER_APPROVER:
    '<b>{from}</b> is still waiting for your decision on expense <b>{id}</b>.|<b>{from}</b> vẫn đang chờ bạn quyết định về chi phí <b>{id}</b>.|<b>{from}</b> 仍在等你审批费用 <b>{id}</b>。|<b>{from}</b> ยังรอการตัดสินใจของคุณเรื่องค่าใช้จ่าย <b>{id}</b>|<b>{from}</b> 仍在等你核准費用 <b>{id}</b>。|<b>{from}</b> masih menunggu keputusan Anda atas pengeluaran <b>{id}</b>.',
  EXPENSE_CANCELED:
    'Your expense <b>{id}</b> has been canceled.|Chi phí <b>{id}</b> của bạn đã bị hủy.|你的费用 <b>{id}</b> 已取消。|ค่าใช้จ่าย <b>{id}</b> ของคุณถูกยกเลิกแล้ว|你的費用 <b>{id}</b> 已取消。|Pengeluaran Anda <b>{id}</b> telah dibatalkan.',
  EXPENSE_EXPIRED:
    'Your expense <b>{id}</b> has expired and was completed automatically.|Chi phí <b>{id}</b> của bạn đã hết hạn và được tự động hoàn thành.|你的费用 <b>{id}</b> 已过期，并已自动完成。|ค่าใช้จ่าย <b>{id}</b> ของคุณหมดอายุและเสร็จสิ้นโดยอัตโนมัติแล้ว|你的費用 <b>{id}</b> 已過期，並已自動完成。|Pengeluaran Anda <b>{id}</b> sudah kedaluwarsa dan diselesaikan secara otomatis.',
  birthday:
    "Today is <b>{from}</b>'s birthday. Send your wishes!|Hôm nay là sinh nhật <b>{from}</b>. Gửi lời chúc nhé!|今天是 <b>{from}</b> 的生日，送上祝福吧！|วันนี้เป็นวันเกิดของ <b>{from}</b> ส่งคำอวยพรกันเถอะ!|今天是 <b>{from}</b> 的生日，送上祝福吧！|Hari ini ulang tahun <b>{from}</b>. Kirim ucapan selamat!",
  fullYear:
    '<b>{from}</b> joined zuRidor on this day. Say thank you for another year together!|<b>{from}</b> gia nhập zuRidor vào ngày này. Cảm ơn thêm một năm đồng hành!|今天是 <b>{from}</b> 加入 zuRidor 的周年纪念日，感谢又一年的同行！|วันนี้ครบรอบการทำงานของ <b>{from}</b> มาขอบคุณสำหรับอีกหนึ่งปีที่อยู่ด้วยกัน!|今天是 <b>{from}</b> 加入 zuRidor 的週年紀念日，感謝又一年的同行！|Hari ini hari jadi kerja <b>{from}</b> di zuRidor. Ucapkan terima kasih atas satu tahun lagi bersama!',
}

export const EXPENSE_TEMPLATES = Object.keys(SENTENCES).filter((key) => key === key.toUpperCase())

/** A sentence in the languages of the app. */
export const wordedFor = (key: string, values: { from: string; id?: string }) =>
  mapTexts(texts(SENTENCES[key] ?? ''), (sentence) => ({
    message: sentence.replace('{from}', values.from).replace('{id}', values.id ?? ''),
  }))
