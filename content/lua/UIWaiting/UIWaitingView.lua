local Waiting = {
    self = nil,
    Group_Plate = {
        self = nil,
        Img_Lamp = nil,
        Txt_Words = nil,
    },
}
return Waiting
