local CardDes = {
    self = nil,
    Group_Card = {
        self = nil,
        Txt_Name = nil,
        Txt_Words = nil,
    },
}
return CardDes
