-- Stores at stations, where the crew eats: records of HomeStationPlaceFactory
Stores = {}

-- The store at the station where the train stands, or nil
function Stores.Here()
  for _, store in ipairs(Records "HomeStationPlaceFactory") do
    if store.stationId == PlayerData.ServerData.station then return store end
  end
end

function Stores.Enter() Panels():Open "UI/Eatery/Eatery" end
