export const MAP_MAX_ZOOM = 1.5
/** Only until the zoom that fits the whole picture is known. */
export const MAP_INITIAL_MIN_ZOOM = -6
export const MAP_ZOOM_STEP = 0.5
export const SPOT_LABELS_MIN_ZOOM = -1.5
export const SPOT_FOCUS = { maxZoom: 1, marginPx: 60 }

export const LOCATION_HOVER_RADIUS_PX = 12
export const LOCATION_MARKER_RADIUS = { normal: 3, highlighted: 6 }

/** As a fraction of the picture's longer side. */
export const ARROW_HEAD_SIZE = 0.018
/** In radians, between the shaft and each side of the head. */
export const ARROW_HEAD_ANGLE = 0.45

export const FREEHAND_STEP_PX = 4
export const FREEHAND_MAX_POINTS = 100
export const SIMPLIFY_TOLERANCE_PX = 1.5
export const SIMPLIFY_TOLERANCE_GROWTH = 1.5

/** The id of a drawing that has been sent but not read since. It can be seen, not picked. */
export const UNREAD_ANNOTATION_ID = 0
