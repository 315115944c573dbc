local AdvMain = {
    self = nil,
    Group_Wood = nil,
}
return AdvMain
